/** Vibrates briefly when a selection changes, if the device can do that. */
export function selectionTick() {
  import('expo-haptics').then(({ selectionAsync }) => selectionAsync()).catch(() => undefined);
}

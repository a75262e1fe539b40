/** The short tick of a changed selection, where the device has one. */
export function selectionTick() {
  import('expo-haptics').then(({ selectionAsync }) => selectionAsync()).catch(() => undefined);
}

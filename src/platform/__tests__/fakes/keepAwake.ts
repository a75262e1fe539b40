/** Whether the screen stays on. Android starts with a new window if the person has left the app. */
export const screen = {
  staysOn: false,
  renew() {
    screen.staysOn = false;
  },
};

/** As on phones, only the first tag turns this on, and only the last one turns it off. */
const tags = new Set<string>();

export async function activateKeepAwakeAsync(tag: string) {
  if (tags.size === 0) screen.staysOn = true;
  tags.add(tag);
}

export async function deactivateKeepAwake(tag: string) {
  const isLast = tags.size === 1 && tags.has(tag);
  if (isLast) screen.staysOn = false;
  tags.delete(tag);
}

/** Keeps screen readers, and in a browser the Tab key, out of what lies beneath something else. */
export function outOfReach(covered: boolean) {
  return {
    'aria-hidden': covered,
    importantForAccessibility: covered ? ('no-hide-descendants' as const) : ('auto' as const),
    inert: covered,
  };
}

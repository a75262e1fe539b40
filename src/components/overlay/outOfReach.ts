/** Properties that hide a covered view from screen readers and, in a browser, from the Tab key. */
export function outOfReach(covered: boolean) {
  return {
    'aria-hidden': covered,
    importantForAccessibility: covered ? ('no-hide-descendants' as const) : ('auto' as const),
    inert: covered,
  };
}

const STEP_DIRECTIONS: { readonly [name: string]: 1 | -1 | undefined } = {
  ArrowDown: -1,
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  decrement: -1,
  increment: 1,
};

/** Returns the direction in which a key or a screen reader's action moves a slider. */
export const getStepDirection = (name: string): 1 | -1 | undefined => STEP_DIRECTIONS[name];

/**
 * Props that make a view a slider for screen readers and keyboards. On iPhones, the `role` alone isn't
 * enough.
 */
export const SLIDER_PROPS = {
  accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
  accessibilityRole: "adjustable",
  accessible: true,
  tabIndex: 0,
} as const;

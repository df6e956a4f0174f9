const STEP_DIRECTIONS: { readonly [name: string]: 1 | -1 | undefined } = {
  ArrowDown: -1,
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  decrement: -1,
  increment: 1,
};

/** Which way a slider moves at the press of a key, or at the wish of a screen reader. */
export const getStepDirection = (name: string): 1 | -1 | undefined => STEP_DIRECTIONS[name];

/** Makes a view a slider for screen readers and keyboards. An iPhone lets nobody move one that only has the `role`. */
export const SLIDER_PROPS = {
  accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
  accessibilityRole: "adjustable",
  accessible: true,
  tabIndex: 0,
} as const;

/** Whether visible content stays in place when content above it grows or shrinks. */
export const hasScrollAnchoring = true;

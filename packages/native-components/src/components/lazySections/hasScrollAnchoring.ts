/** Whether visible content stays in place when the height of something above it changes. */
export const hasScrollAnchoring = true;

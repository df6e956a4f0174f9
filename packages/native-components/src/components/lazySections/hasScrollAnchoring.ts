/** Whether what is in sight stays there when the height of something above it changes. */
export const hasScrollAnchoring = true;

/** What the back button does in each open window, in the order in which they were opened. */
export const openWindows: { onBack: () => void }[] = [];

/** Whether the window on top then closes is up to itself. */
export const pressBack = (): void => openWindows.at(-1)?.onBack();

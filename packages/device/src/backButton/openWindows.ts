/** What the back button does in each open window, or on a screen in place of leaving it, the latest last. */
export const openWindows: { onBack: () => void }[] = [];

/** Whether the window on top then closes is up to itself. */
export const pressBack = (): void => openWindows.at(-1)?.onBack();

/** What the back button does in each open window, or on a screen in place of leaving it, the latest last. */
export const openWindows: { onBack: () => void }[] = [];

let tellOfOpening = () => {};

/** Calls back whenever there is one more. Only the page itself asks. */
export const followOpening = (onOpen: () => void): void => {
  tellOfOpening = onOpen;
};

/** Notes a window until the returned function is called. */
export const addWindow = (onBack: () => void): (() => void) => {
  const entry = { onBack };
  openWindows.push(entry);
  tellOfOpening();
  return () => void openWindows.splice(openWindows.indexOf(entry), 1);
};

/** Whether the window on top then closes is up to itself. */
export const pressBack = (): void => openWindows.at(-1)?.onBack();

/** What the back button does in each open window, or on a screen in place of leaving it, the latest last. */
export const backHandlers: { onBack: () => void }[] = [];

let notifyHandlerAdded = () => {};

/** Calls back whenever there is one more. Only the page itself asks. */
export const onBackHandlerAdded = (onOpen: () => void): void => {
  notifyHandlerAdded = onOpen;
};

/** Notes a window until the returned function is called. */
export const addBackHandler = (onBack: () => void): (() => void) => {
  const entry = { onBack };
  backHandlers.push(entry);
  notifyHandlerAdded();
  return () => void backHandlers.splice(backHandlers.indexOf(entry), 1);
};

/** Whether the window on top then closes is up to itself. */
export const pressBack = (): void => backHandlers.at(-1)?.onBack();

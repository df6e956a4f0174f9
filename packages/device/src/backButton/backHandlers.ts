/**
 * Handlers for the back button, the latest last: one for each open modal, and one for each screen on which the button does
 * something other than leaving it.
 */
export const backHandlers: { onBack: () => void }[] = [];

let notifyHandlerAdded = () => {};

/** Sets the callback that runs after each added handler. There is only one, because only `interceptBackButton` needs it. */
export const onBackHandlerAdded = (onAdded: () => void): void => {
  notifyHandlerAdded = onAdded;
};

/** Adds a handler until the returned function is called. */
export const addBackHandler = (onBack: () => void): (() => void) => {
  const entry = { onBack };
  backHandlers.push(entry);
  notifyHandlerAdded();
  return () => void backHandlers.splice(backHandlers.indexOf(entry), 1);
};

/** Calls the latest handler. Whether its modal then closes is up to that handler. */
export const pressBack = (): void => backHandlers.at(-1)?.onBack();

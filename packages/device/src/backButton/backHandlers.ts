import { platform } from "../platform";

/**
 * The active handlers for the back button, the latest last. Each open modal adds one. A screen adds one while
 * the back button should do something other than leave the screen, such as end a search.
 */
export const backHandlers: { isModal: boolean; onBack: () => void }[] = [];

let notifyHandlerAdded = () => {};

/** Sets the callback that runs whenever a handler is added. This replaces any earlier callback. */
export const onBackHandlerAdded = (onAdded: () => void): void => {
  notifyHandlerAdded = onAdded;
};

/** Adds a handler, and returns a function that removes it. */
export const addBackHandler = (onBack: () => void, isModal: boolean): (() => void) => {
  const entry = { isModal, onBack };
  backHandlers.push(entry);
  notifyHandlerAdded();
  return () => void backHandlers.splice(backHandlers.indexOf(entry), 1);
};

/**
 * Calls the latest handler. The handler itself decides whether its modal closes. While a modal is open, phones
 * ignore the handlers of screens, even of those inside the modal.
 */
export const pressBack = (): void => {
  const openModal = platform !== "web" && backHandlers.findLast(({ isModal }) => isModal);
  (openModal || backHandlers.at(-1))?.onBack();
};

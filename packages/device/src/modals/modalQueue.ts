const RENDER_MS = 50;

/** Milliseconds that a modal may take to appear. After that, it goes to the end of the queue. */
const TIMEOUT_MS = 2000;

/** Milliseconds that a modal takes to close, by type of animation. */
const CLOSING_MS = { fade: 600, none: RENDER_MS, slide: 600 };

const wait = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

export type QueuedModal = {
  animationType: keyof typeof CLOSING_MS;
  isShown: boolean;
  onChange: (canOpen: boolean) => void;
};

const queue: QueuedModal[] = [];
let currentModal: QueuedModal | undefined;
let closing: Promise<void> = Promise.resolve();

const finishCurrentModal = ({ animationType }: QueuedModal): void => {
  currentModal = undefined;
  closing = wait(CLOSING_MS[animationType]);
  void closing.then(openNextModal);
};

/**
 * Moves a modal to the end of the queue if it hasn't appeared. An iPhone ignores a modal while something else
 * is open, such as a native sheet.
 */
const requeueIfNotShown = (modal: QueuedModal): void => {
  if (modal !== currentModal || modal.isShown) return;
  modal.onChange(false);
  queue.push(modal);
  finishCurrentModal(modal);
};

const openNextModal = (): void => {
  if (currentModal) return;
  const modal = queue.shift();
  if (!modal) return;
  currentModal = modal;
  modal.onChange(true);
  setTimeout(() => requeueIfNotShown(modal), TIMEOUT_MS);
};

/**
 * Adds a modal to the queue, and opens it once all modals before it have closed. The returned function closes
 * the modal or removes it from the queue.
 */
export const enqueueModal = (modal: QueuedModal): (() => void) => {
  queue.push(modal);
  void closing.then(openNextModal);
  return () => {
    modal.onChange(false);
    if (modal === currentModal) finishCurrentModal(modal);
    else queue.splice(queue.indexOf(modal), 1);
  };
};

/**
 * Waits until all closing modals are gone. Call this before opening a native sheet, because an iPhone ignores
 * the sheet while a modal is closing.
 *
 * The function always waits for a moment first, for two reasons. The press that opens the sheet may also
 * close a modal, which the queue only learns after the next render. And on Android, an action sheet can't
 * open until the previous one has closed.
 */
export const waitForModalsToClose = async (): Promise<void> => {
  await wait(RENDER_MS);
  await closing;
};

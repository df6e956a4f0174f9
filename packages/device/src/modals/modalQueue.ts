const RENDER_MS = 50;

/** Milliseconds in which a window appears, or else lets the others go first. */
const TIMEOUT_MS = 2000;

/** Milliseconds that it takes to close. */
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

/** A window stays away when something that the app doesn't know of is open. It tries again after the others. */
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

/** Calls the window when those before it are gone. The returned function ends its turn, or its waiting. */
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
 * An iPhone opens none of its own sheets, either, while a window closes. The press that asks for one may close a window as
 * well, which shows once that is drawn. It may also stand on a sheet: Android's forgets what is asked for before it is gone.
 */
export const waitForModalsToClose = async (): Promise<void> => {
  await wait(RENDER_MS);
  await closing;
};

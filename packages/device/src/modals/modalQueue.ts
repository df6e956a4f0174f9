const TIME_TO_DRAW = 50;

/** Milliseconds in which a window appears, or else lets the others go first. */
const TIMEOUT_MS = 2000;

/** Milliseconds that it takes to close. */
const CLOSING_TIMES = { fade: 600, none: TIME_TO_DRAW, slide: 600 };

const wait = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

export type QueuedModal = {
  animationType: keyof typeof CLOSING_TIMES;
  isShown: boolean;
  onChange: (isOnTurn: boolean) => void;
};

const waiting: QueuedModal[] = [];
let current: QueuedModal | undefined;
let closing: Promise<void> = Promise.resolve();

const finishCurrentModal = ({ animationType }: QueuedModal): void => {
  current = undefined;
  closing = wait(CLOSING_TIMES[animationType]);
  void closing.then(openNextModal);
};

/** A window stays away when something that the app doesn't know of is open. It tries again after the others. */
const requeueIfNotShown = (turn: QueuedModal): void => {
  if (turn !== current || turn.isShown) return;
  turn.onChange(false);
  waiting.push(turn);
  finishCurrentModal(turn);
};

const openNextModal = (): void => {
  if (current) return;
  const turn = waiting.shift();
  if (!turn) return;
  current = turn;
  turn.onChange(true);
  setTimeout(() => requeueIfNotShown(turn), TIMEOUT_MS);
};

/** Calls the window when those before it are gone. The returned function ends its turn, or its waiting. */
export const enqueueModal = (turn: QueuedModal): (() => void) => {
  waiting.push(turn);
  void closing.then(openNextModal);
  return () => {
    turn.onChange(false);
    if (turn === current) finishCurrentModal(turn);
    else waiting.splice(waiting.indexOf(turn), 1);
  };
};

/**
 * An iPhone opens none of its own sheets, either, while a window closes. The press that asks for one may close a window as
 * well, which shows once that is drawn. It may also stand on a sheet: Android's forgets what is asked for before it is gone.
 */
export const waitForModalsToClose = async (): Promise<void> => {
  await wait(TIME_TO_DRAW);
  await closing;
};

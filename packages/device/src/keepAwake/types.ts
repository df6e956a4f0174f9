export type KeepAwakeService = {
  /** Keeps the screen on until the returned function is called. */
  start: () => () => void;
};

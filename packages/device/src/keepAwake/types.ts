export type KeepAwakeService = {
  /** Keeps the screen lit until the returned function is called. */
  start: () => () => void;
};

import type { UseBackButton } from "./types";

/** A phone asks the window on top itself, through its `onRequestClose`. */
export const useBackButton: UseBackButton = () => {};

/** What the back button does while a window is open, or a screen has a step of its own: nothing without an `onBack`. */
export type UseBackButton = (isOpen: boolean, onBack: (() => void) | undefined) => void;

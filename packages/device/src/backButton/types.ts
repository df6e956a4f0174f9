/** What the back button does while a window is open: nothing without an `onBack`. */
export type UseBackButton = (isOpen: boolean, onBack: (() => void) | undefined) => void;

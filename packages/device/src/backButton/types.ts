/**
 * Sets what the back button does while a modal is open, or while a screen has a step of its own to undo, such as a search.
 * Without `onBack`, the button then does nothing.
 */
export type UseBackButton = (isOpen: boolean, onBack: (() => void) | undefined) => void;

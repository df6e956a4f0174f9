/**
 * Hook that handles the back button while `isOpen` is true. This is the case while a modal is open, or while a screen has
 * something of its own to close first, such as a search. Without `onBack`, pressing the button then has no effect.
 */
export type UseBackButton = (isOpen: boolean, onBack: (() => void) | undefined) => void;

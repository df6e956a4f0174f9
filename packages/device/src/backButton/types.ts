/**
 * Hook that calls `onBack` when the user presses the back button. It is active while `isOpen` is true, for
 * example while a modal or a search is open. If there is no `onBack`, the button does nothing during this
 * time.
 */
export type UseBackButton = (isOpen: boolean, onBack: (() => void) | undefined) => void;

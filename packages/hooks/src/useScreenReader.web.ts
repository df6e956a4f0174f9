/** A browser doesn't tell. */
export const useScreenReader = (): boolean => false;

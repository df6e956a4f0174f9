/** A browser doesn't tell. */
export const useIsScreenReaderOn = (): boolean => false;

/** Returns false, because browsers don't reveal whether a screen reader is on. */
export const useIsScreenReaderOn = (): boolean => false;

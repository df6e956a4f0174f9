/** A phone's app brings all of its code along. */
export const reloadPage = (): void => {};

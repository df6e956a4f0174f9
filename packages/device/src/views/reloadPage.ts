/** Does nothing, because the app on a phone contains all of its code. */
export const reloadPage = (): void => {};

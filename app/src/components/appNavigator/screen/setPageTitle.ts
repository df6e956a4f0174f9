/** Does nothing on phones, because only browsers show the title outside the page. */
export const setPageTitle = (_title: string | undefined): void => {};

const NAME_PREFIX = "outside Quorvale ";

/**
 * Name of all browser windows that this page opens. It identifies them even after they have loaded another
 * page.
 */
export const externalWindowName = `${NAME_PREFIX}${Math.random()}`;

export const isExternalWindow = (name: string): boolean => name.startsWith(NAME_PREFIX);

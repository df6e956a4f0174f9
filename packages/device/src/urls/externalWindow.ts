const NAME_PREFIX = "outside Quorvale ";

/** The name of the windows that this page opens beside itself. It stays while the pages in them change. */
export const externalWindowName = `${NAME_PREFIX}${Math.random()}`;

export const isExternalWindow = (name: string): boolean => name.startsWith(NAME_PREFIX);

const NAME_PREFIX = "outside Quorvale ";

/** The name that this page gives to all browser windows that it opens. A window keeps its name when it loads another page. */
export const externalWindowName = `${NAME_PREFIX}${Math.random()}`;

export const isExternalWindow = (name: string): boolean => name.startsWith(NAME_PREFIX);

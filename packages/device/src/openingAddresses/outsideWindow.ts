const OUTSIDE = "outside Quorvale ";

/** The name of the windows that this page opens beside itself. It stays while the pages in them change. */
export const outsideWindowName = `${OUTSIDE}${Math.random()}`;

export const isOutsideWindow = (name: string): boolean => name.startsWith(OUTSIDE);

/** The last one that the API can be asked about: in January 2038, in Unix seconds. */
export const MAX_UNIX_TIME = 2 ** 31 - 1;

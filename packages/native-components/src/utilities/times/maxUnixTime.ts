/** The latest time that the API accepts, in Unix seconds. It is in January 2038. */
export const MAX_UNIX_TIME = 2 ** 31 - 1;

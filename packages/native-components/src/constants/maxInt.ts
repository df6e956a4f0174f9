/** The largest integer that the API accepts. Its type `Int` has 32 bits. */
export const MAX_INT = 2 ** 31 - 1;

import { MAX_INT } from "../../constants/maxInt";

/** The latest time that the API accepts, in Unix seconds. It is in January 2038. */
export const MAX_UNIX_TIME = MAX_INT;

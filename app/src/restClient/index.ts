import { endpoints } from "./endpoints";
import { legacyEndpoints } from "./legacyEndpoints";

export type { Activity } from "./endpoints";
export { RestError } from "./request";

/** The API from before GraphQL. It lives at the same server and takes the same token. */
export const restClient = { ...endpoints, ...legacyEndpoints };

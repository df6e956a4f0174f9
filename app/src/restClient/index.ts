import { endpoints } from "./endpoints";
import { legacyEndpoints } from "./legacyEndpoints";

export type { Activity } from "./endpoints";
export { RestError } from "./request";

/** The client for the old REST API. It uses the same server and the same token as the GraphQL API. */
export const restClient = { ...endpoints, ...legacyEndpoints };

import { endpoints } from "./endpoints";
import { legacyEndpoints } from "./legacyEndpoints";

export type { Activity } from "./endpoints";
export { RestError } from "./request";

/** The REST API that existed before the GraphQL API. It runs on the same server, and accepts the same token. */
export const restClient = { ...endpoints, ...legacyEndpoints };

/*
 * Publishes the data layer as `Top`, with its GraphQL fragments attached.
 */
import { fragments } from "./Top.fragments";
import { TopDataLayer } from "./TopDataLayer";

export const Top = Object.assign(TopDataLayer, { fragments });

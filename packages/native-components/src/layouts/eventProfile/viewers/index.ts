/*
 * Publishes the data layer as `Viewers`, with its GraphQL fragments attached.
 */
import { fragments } from "./Viewers.fragments";
import { ViewersDataLayer } from "./ViewersDataLayer";

export const Viewers = Object.assign(ViewersDataLayer, { fragments });

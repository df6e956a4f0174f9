/*
 * Attaches the class fragment to the details component for parent queries.
 */
import { Details as DetailsView } from "./Details";
import { fragments } from "./Details.fragments";

export const Details = Object.assign(DetailsView, { fragments });

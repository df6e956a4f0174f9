/*
 * Attaches the class fragment to the description component for parent queries.
 */
import { Description as DescriptionView } from "./Description";
import { fragments } from "./Description.fragments";

export const Description = Object.assign(DescriptionView, { fragments });

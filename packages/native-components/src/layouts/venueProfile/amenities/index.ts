/*
 * Attaches the GraphQL fragments to the view, so that one import gives both.
 */
import { Amenities as AmenitiesView } from "./Amenities";
import { fragments } from "./Amenities.fragments";

export const Amenities = Object.assign(AmenitiesView, { fragments });

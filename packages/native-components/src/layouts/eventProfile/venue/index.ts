/*
 * Publishes the venue card with its GraphQL fragments attached.
 */
import { Venue as VenueView } from "./Venue";
import { fragments } from "./Venue.fragments";

export const Venue = Object.assign(VenueView, { fragments });

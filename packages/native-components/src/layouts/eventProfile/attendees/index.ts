/*
 * Attaches the class fragment to the attendees component for parent queries.
 */
import { fragments } from "./Attendees.fragments";
import { AttendeesDataLayer } from "./AttendeesDataLayer";

export const Attendees = Object.assign(AttendeesDataLayer, { fragments });

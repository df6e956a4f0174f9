/*
 * Names the class fields that the attendees section needs.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = { class: graphql(`fragment Attendees on Class { id usedCapacity }`) };

export type AttendeesClass = ResultOf<typeof fragments.class>;

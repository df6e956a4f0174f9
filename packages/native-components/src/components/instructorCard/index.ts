import { fragments } from "./InstructorCard.fragments";
import { DIMENSIONS } from "./InstructorCard.styles";
import { InstructorCardDataLayer } from "./InstructorCardDataLayer";

export type { InstructorCardInstructor } from "./InstructorCard.fragments";

/** The card of an instructor, for rails and lists. */
export const InstructorCard = Object.assign(InstructorCardDataLayer, { fragments, DIMENSIONS });

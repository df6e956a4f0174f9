import { fragments } from "./InstructorCard.fragments";
import { DIMENSIONS } from "./InstructorCard.styles";
import { InstructorCardDataLayer } from "./InstructorCardDataLayer";

export type { InstructorCardInstructor } from "./InstructorCard.fragments";

/** An instructor in a rail. */
export const InstructorCard = Object.assign(InstructorCardDataLayer, { fragments, DIMENSIONS });

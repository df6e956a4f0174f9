import { ClassBookingInfo as ClassBookingInfoView } from "./ClassBookingInfo";
import { fragments } from "./ClassBookingInfo.fragments";

/** The class that a guest books, above both steps. */
export const ClassBookingInfo = Object.assign(ClassBookingInfoView, { fragments });

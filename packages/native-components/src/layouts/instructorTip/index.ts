/** The screen for tips. The modal in which members review a class also shows it, as one of its steps. */
export { InstructorTipDataLayer as InstructorTip } from "./InstructorTipDataLayer";

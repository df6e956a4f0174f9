/** The screen for tips. It is also a step of the modal in which members review a class. */
export { InstructorTipDataLayer as InstructorTip } from "./InstructorTipDataLayer";

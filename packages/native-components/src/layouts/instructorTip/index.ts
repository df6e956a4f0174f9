/** The screen for tips. The review modal shows it as one of its steps, too. */
export { InstructorTipDataLayer as InstructorTip } from "./InstructorTipDataLayer";

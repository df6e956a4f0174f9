/** The screen for tips. The review modal also shows it as one of its steps. */
export { InstructorTipDataLayer as InstructorTip } from "./InstructorTipDataLayer";

import type { RouteParams } from "../../routes";

export type ReviewSteps = {
  ReviewClass: undefined;
  /** The screen for tips, within the modal. */
  LeaveTip: RouteParams["InstructorTip"];
};

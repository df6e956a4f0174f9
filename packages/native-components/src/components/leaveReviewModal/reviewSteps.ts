import type { RouteParams } from "../../routes";

export type ReviewSteps = {
  ReviewClass: undefined;
  /** The app's tip screen, shown as a step of the modal. */
  LeaveTip: RouteParams["InstructorTip"];
};

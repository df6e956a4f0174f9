import { type Ref, useImperativeHandle } from "react";
import type { Visit } from "./ActivityDetails.operations";

export type Step = "ACTIVITY_PICKER" | "COMMENTS" | "LANDING" | "PRIVACY" | "TAGGED_FRIENDS";

export type StepProps = { setScreen: (step: Step) => void; visit: Visit };

/** Props of all steps except the first one. */
export type SubStepProps = StepProps & {
  /** The step sets this ref to its handler for the phone's back button. */
  backHandlerRef: Ref<() => void>;
};

/** Makes the phone's back button do the same as the step's own back button. */
export const useStepBackHandler = (
  backHandlerRef: SubStepProps["backHandlerRef"],
  onBack: () => void,
): void => useImperativeHandle(backHandlerRef, () => onBack);

import { type Ref, useImperativeHandle } from "react";
import type { Visit } from "./ActivityDetails.operations";

export type Step = "ACTIVITY_PICKER" | "COMMENTS" | "LANDING" | "PRIVACY" | "TAGGED_FRIENDS";

export type StepProps = { setScreen: (step: Step) => void; visit: Visit };

/** Every step but the first leads back to that one. */
export type SubStepProps = StepProps & {
  /** Holds what the phone's back button does on the step. */
  backHandlerRef: Ref<() => void>;
};

/** Lets the phone's back button do what the step's own does. */
export const useStepBackHandler = (
  backHandlerRef: SubStepProps["backHandlerRef"],
  onBack: () => void,
): void => useImperativeHandle(backHandlerRef, () => onBack);

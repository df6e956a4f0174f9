import type { Visit } from "./ActivityDetails.operations";

export type Step = "ACTIVITY_PICKER" | "COMMENTS" | "LANDING" | "PRIVACY" | "TAGGED_FRIENDS";

export type StepProps = { setScreen: (step: Step) => void; visit: Visit };

/*
 * Walks a user through the sign-up by showing one step at a time, chosen by an index into a fixed
 * list. The first index comes from the stored progress, and later ones from the step that is
 * shown, which calls `next` or `back`. The answers are kept here and not in the steps, so they
 * survive when one step replaces another. The index that is shown can differ from the one in the
 * state, because a granted permission for notifications makes that step unnecessary.
 */
import { crashReports, type PermissionStatus, permissions } from "@quorvale/device";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { goBack } from "@quorvale/native-components/src/utilities/navigation";
import { type ComponentType, useEffect, useState } from "react";
import { store } from "../../store";
import { WizardScreen } from "../wizard";
import {
  type Answers,
  findInitialStepIndex,
  getNextStepIndex,
  getPreviousStepIndex,
  STEP_INDEXES,
  type StepProps,
} from "./Onboarding.utils";
import { ActivitiesStep } from "./steps/ActivitiesStep";
import { CompleteStep } from "./steps/CompleteStep";
import { LocationStep } from "./steps/LocationStep";
import { NoPartnersStep } from "./steps/NoPartnersStep";
import { NotificationsStep } from "./steps/NotificationsStep";
import { OnboardingCodeStep } from "./steps/OnboardingCodeStep";
import { OnboardingPhoneStep } from "./steps/OnboardingPhoneStep";
import { ProfileStep } from "./steps/ProfileStep";

/**
 * The position in this list is the step's index, so the order must match `STEP_INDEXES`.
 * `LocationStep` is at 3 and `ActivitiesStep` at 5, for example.
 */
const STEPS: readonly { color: string; Step: ComponentType<StepProps> }[] = [
  { color: "#048FC7", Step: OnboardingPhoneStep },
  { color: "#41BB8D", Step: OnboardingCodeStep },
  { color: "#594483", Step: ProfileStep },
  { color: "#EB3A70", Step: LocationStep },
  { color: "#EB3A70", Step: NoPartnersStep },
  { color: "#F79F4D", Step: ActivitiesStep },
  { color: "#41BB8D", Step: NotificationsStep },
  { color: "#594483", Step: CompleteStep },
];

const COLORS = STEPS.map(({ color }) => color);

const POLL_INTERVAL_MS = 1000;

/**
 * Polls the permission for notifications. A phone doesn't report when the user changes it in the settings.
 */
const useNotificationStatus = (): PermissionStatus | undefined => {
  // Stays undefined for at least the first second, because the interval doesn't check at once.
  const [status, setStatus] = useState<PermissionStatus>();
  useEffect(() => {
    const poll = setInterval(() => {
      // If a check fails, the last known status stays in place and the next tick tries again.
      permissions.check("notifications").then(setStatus, crashReports.report);
    }, POLL_INTERVAL_MS);
    return () => clearInterval(poll);
  }, []);
  return status;
};

/** The legacy sign-up, from the phone number to the favorite activities. */
export const Onboarding = ({ navigation }: ScreenProps<"GetStarted">) => {
  const notificationStatus = useNotificationStatus();
  // Undefined until the stored progress has been read. Nothing is shown until then, so the first
  // step doesn't flash up for a user who continues later on.
  const [stepIndex, setStepIndex] = useState<number>();
  const [answers, setAnswers] = useState<Answers>({});
  // Remembered so that "Back" takes the same way as "Next" did. From step 5 it leads to 3 if this
  // is true, and to 4 otherwise.
  const [hasPartners, setHasPartners] = useState(true);
  useEffect(() => {
    void findInitialStepIndex(store.getState().user.authToken !== null).then(setStepIndex);
  }, []);
  if (stepIndex === undefined) return null;

  // Skip the step that asks for notifications if the user already allows them.
  const isNotificationsStepDone =
    stepIndex === STEP_INDEXES.notifications && notificationStatus === "granted";
  // Only the shown step changes, while `stepIndex` stays at 6. If the poll finds the permission
  // granted during that step, the last step appears without a tap.
  const shownStepIndex = isNotificationsStepDone ? STEP_INDEXES.complete : stepIndex;
  const Step = STEPS[shownStepIndex]?.Step;
  // Merges into the latest answers, so two updates in a row don't overwrite each other.
  const updateAnswers = (newAnswers: Answers) => setAnswers((current) => ({ ...current, ...newAnswers }));
  return (
    <WizardScreen
      colors={COLORS}
      hasProgressBar={shownStepIndex !== STEP_INDEXES.complete}
      stepIndex={shownStepIndex}
    >
      {Step && (
        <Step
          answers={answers}
          back={() => {
            // The first step has no predecessor, so going back from it leaves the screen.
            if (stepIndex === 0) goBack({ backupRouteName: "Explore", navigation });
            else setStepIndex(getPreviousStepIndex(stepIndex, hasPartners));
          }}
          navigation={navigation}
          next={({ validLocation = hasPartners, ...newAnswers } = {}) => {
            // A step that doesn't pass `validLocation` keeps the earlier value, and the location
            // never ends up among the answers.
            updateAnswers(newAnswers);
            setHasPartners(validLocation);
            // Uses `validLocation` because `hasPartners` still has its old value during this call.
            setStepIndex(getNextStepIndex(stepIndex, validLocation));
          }}
          updateAnswers={updateAnswers}
          notificationStatus={notificationStatus}
        />
      )}
    </WizardScreen>
  );
};

import { crashReports, type PermissionStatus, permissions } from "@quorvale/device";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { goBack } from "@quorvale/native-components/src/utilities/navigation";
import { type ComponentType, useEffect, useState } from "react";
import { store } from "../../store";
import { WizardScreen } from "../wizard";
import {
  type Answers,
  findInitialStep,
  getNextStep,
  getPreviousStep,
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

const POLL_TIME = 1000;

/** Follows the phone's settings, too: no phone tells the app of a change there. */
const useNotificationStatus = (): PermissionStatus | undefined => {
  const [status, setStatus] = useState<PermissionStatus>();
  useEffect(() => {
    const poll = setInterval(() => {
      permissions.check("notifications").then(setStatus, crashReports.report);
    }, POLL_TIME);
    return () => clearInterval(poll);
  }, []);
  return status;
};

/** The older sign-up: from the phone number to the favourite activities. */
export const Onboarding = ({ navigation }: ScreenProps<"GetStarted">) => {
  const notificationStatus = useNotificationStatus();
  const [place, setPlace] = useState<number>();
  const [answers, setAnswers] = useState<Answers>({});
  const [hasPartners, setHasPartners] = useState(true);
  useEffect(() => {
    void findInitialStep(store.getState().user.authToken !== null).then(setPlace);
  }, []);
  if (place === undefined) return null;

  // Nobody is asked for what they have allowed already.
  const isAllowed = place === STEP_INDEXES.notifications && notificationStatus === "granted";
  const shownPlace = isAllowed ? STEP_INDEXES.complete : place;
  const Step = STEPS[shownPlace]?.Step;
  const note = (more: Answers) => setAnswers((known) => ({ ...known, ...more }));
  return (
    <WizardScreen colors={COLORS} hasProgressBar={shownPlace !== STEP_INDEXES.complete} index={shownPlace}>
      {Step && (
        <Step
          answers={answers}
          back={() => {
            if (place === 0) goBack({ backupRouteName: "Explore", navigation });
            else setPlace(getPreviousStep(place, hasPartners));
          }}
          navigation={navigation}
          next={({ validLocation = hasPartners, ...more } = {}) => {
            note(more);
            setHasPartners(validLocation);
            setPlace(getNextStep(place, validLocation));
          }}
          note={note}
          notificationStatus={notificationStatus}
        />
      )}
    </WizardScreen>
  );
};

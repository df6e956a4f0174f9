import { addresses, crashReports, permissions } from "@quorvale/device";
import { isIos } from "@quorvale/native-components/src/utilities/platform";
import { WizardButton, WizardStep } from "../../wizard";
import type { StepProps } from "../Onboarding.utils";

/** The wizard itself goes on once the phone allows notifications, wherever that was said. */
export const NotificationsStep = ({ back, next, notificationStatus }: StepProps) => {
  const turnOn = () => {
    const isInSettings = isIos && notificationStatus === "blocked";
    const answer = isInSettings ? addresses.open("app-settings:") : permissions.request("notifications");
    answer.catch(crashReports.report);
  };
  return (
    <WizardStep
      back={back}
      skip={next}
      title="Your profile is complete! Get notified when friends invite you to an event by turning on notifications."
    >
      <WizardButton label="Turn on Notifications" onPress={turnOn} />
    </WizardStep>
  );
};

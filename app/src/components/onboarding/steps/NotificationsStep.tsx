import { crashReports, permissions, urlOpener } from "@quorvale/device";
import { promptOpenSettings } from "@quorvale/native-components/src/utilities/device";
import { isIos } from "@quorvale/native-components/src/utilities/platform";
import { WizardButton, WizardStep } from "../../wizard";
import type { StepProps } from "../Onboarding.utils";

/**
 * Asks the user to allow notifications. As soon as they are allowed, here or in the phone's settings, the wizard goes to the next
 * step by itself.
 */
export const NotificationsStep = ({ back, next, notificationStatus }: StepProps) => {
  const enableNotifications = async () => {
    if (isIos && notificationStatus === "blocked") return urlOpener.open("app-settings:");
    const status = await permissions.request("notifications");
    // An iPhone returns "blocked" as soon as the user denies the permission for the first time. This prompt would then appear
    // right after that denial, which is too early.
    if (status === "blocked" && !isIos) {
      promptOpenSettings("Notifications are turned off", "You can turn them on in your phone’s settings.");
    }
  };
  return (
    <WizardStep
      back={back}
      skip={next}
      title="Your profile is complete! Get notified when friends invite you to an event by turning on notifications."
    >
      <WizardButton
        label="Turn on Notifications"
        onPress={() => void enableNotifications().catch(crashReports.report)}
      />
    </WizardStep>
  );
};

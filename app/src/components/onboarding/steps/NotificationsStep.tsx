import { crashReports, permissions, urlOpener } from "@quorvale/device";
import { useIsMounted } from "@quorvale/hooks";
import { promptOpenSettings } from "@quorvale/native-components/src/utilities/device";
import { isIos } from "@quorvale/native-components/src/utilities/platform";
import { WizardButton, WizardStep } from "../../wizard";
import type { StepProps } from "../Onboarding.utils";

/** Asks the user to allow notifications. The next step opens by itself as soon as they are allowed. */
export const NotificationsStep = ({ back, next, notificationStatus }: StepProps) => {
  const isMounted = useIsMounted();
  const enableNotifications = async () => {
    if (isIos && notificationStatus === "blocked") return urlOpener.open("app-settings:");
    const status = await permissions.request("notifications");
    // The user may have left this step in the meantime.
    if (status === "granted" && isMounted.current) next();
    // Show no prompt on an iPhone. It reports "blocked" after the first denial, so the prompt would follow
    // right after it.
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

/*
 * Ends the sign-up and opens the app. The button removes the stored progress, starts a reload of
 * the Apollo cache and then navigates, to a waiting deep link if there is one.
 */
import { colors } from "@quorvale/colors";
import { analyticsClient, crashReports } from "@quorvale/device";
import { thumb } from "@quorvale/native-components/src/assets/thumb";
import { Picture } from "@quorvale/native-components/src/components/picture";
import { ONBOARDING_SCREENS } from "@quorvale/native-components/src/constants";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { navigateAfterSignIn } from "@quorvale/native-components/src/utilities/navigation";
import { StyleSheet } from "react-native";
import { store } from "../../../store";
import { useActionWhileMounted, WizardButton, WizardStep } from "../../wizard";
import { clearProgress, type StepProps, useSaveProgress } from "../Onboarding.utils";

const styles = StyleSheet.create({ picture: { alignSelf: "center", marginBottom: 60 } });

export const CompleteStep = ({ navigation }: StepProps) => {
  // Until the button is pressed, this entry remains. A signed-in user who closes the app here
  // continues at the location step, because `findInitialStepIndex` treats it like any step other
  // than the activities.
  useSaveProgress(ONBOARDING_SCREENS.COMPLETE);
  const [finishOnboarding] = useActionWhileMounted(async () => {
    analyticsClient.track("profile_completed");
    // A failure is only reported, so that a storage error can't keep the user on this step.
    await clearProgress().catch(crashReports.report);
    // Reload all data, because the Apollo cache still contains the old user. The legacy API doesn't update
    // this cache.
    store.getState().apolloClient.client?.resetStore().catch(crashReports.report);
    return () =>
      navigateAfterSignIn({
        // Passed as a function, so that `navigateAfterSignIn` decides when the link is removed
        // from the store.
        clearDeepLink: () => store.dispatch(reduxStore.user.actions.clearDeepLink()),
        deepLink: store.getState().user.deepLink,
        navigation,
      });
  });
  return (
    <WizardStep title="You’re all set! Start exploring classes from your favorite instructors.">
      <Picture color={colors.white[900]} height={148} source={thumb} style={styles.picture} width={148} />
      <WizardButton label="Let's go!" onPress={finishOnboarding} />
    </WizardStep>
  );
};

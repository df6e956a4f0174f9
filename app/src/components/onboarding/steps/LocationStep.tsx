/*
 * Finds out where the user lives, by the phone's position or by a city search on another screen.
 * Both ways end in `useHome`, whose `home` and `isLoading` decide whether the step shows the
 * place, a spinner or the buttons. The permission decides what the first button does: ask for
 * access, search at once, or open the settings. If the permission is already granted when the step
 * opens, the search starts without a tap.
 */
import { colors } from "@quorvale/colors";
import {
  alert,
  analyticsClient,
  crashReports,
  type PermissionStatus,
  permissions,
  urlOpener,
} from "@quorvale/device";
import { useOnForeground } from "@quorvale/hooks";
import { assets } from "@quorvale/native-components/src/assets";
import { Picture } from "@quorvale/native-components/src/components/picture";
import { Text } from "@quorvale/native-components/src/components/text";
import { Touchable } from "@quorvale/native-components/src/components/touchable";
import { ONBOARDING_SCREENS } from "@quorvale/native-components/src/constants";
import { generateGoToRoute } from "@quorvale/native-components/src/utilities/navigation";
import { useEffect, useEffectEvent, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { WizardButton, WizardStep, styles as wizardStyles } from "../../wizard";
import { type StepProps, useSaveProgress } from "../Onboarding.utils";
import { useHome } from "./useHome";

const styles = StyleSheet.create({
  credit: { fontSize: 14, marginTop: "auto", opacity: 0.5, paddingTop: 20 },
  link: { alignSelf: "center", marginTop: 50 },
  place: { alignItems: "center", gap: 8 },
  spinner: { marginTop: 32 },
  state: { fontSize: 14 },
});

const doNothing = () => {};

/** Asks users for their home. They can use the phone's position or search for a city. */
export const LocationStep = ({ answers: { firstname = "" }, navigation, next }: StepProps) => {
  useSaveProgress(ONBOARDING_SCREENS.HOME_WHERE);
  const { findHome, home, isLoading, setHome } = useHome();
  // Undefined until the first check has finished. The button for the city search is hidden until
  // then.
  const [permission, setPermission] = useState<PermissionStatus>();
  // True from the moment the settings are opened until the user comes back.
  const [isInSettings, setIsInSettings] = useState(false);

  // An effect event sees the latest `findHome`, so the effect below can run just once without
  // holding on to an old one.
  const handleInitialPermission = useEffectEvent((status: PermissionStatus) => {
    setPermission(status);
    // Show no alert if this search fails, because the user hasn't started it.
    if (status === "granted") void findHome(doNothing);
  });
  useEffect(() => {
    permissions.check("location").then(handleInitialPermission, crashReports.report);
  }, []);

  // Also serves as the search button, because a permission that is already granted leads straight
  // to `findHome`. Any other status is only stored, which updates the label and the action of the
  // button.
  const askPermission = async () => {
    const status = await permissions.request("location");
    setPermission(status);
    if (status !== "granted") return;
    // Not reached by the search that starts on its own, so only a request by the user or a return
    // from the settings is tracked.
    analyticsClient.track("location_enabled");
    await findHome();
  };
  // The user may have changed the permission in the settings, so it is requested again on return.
  useOnForeground(() => {
    // Reset first, so that later returns to the app don't ask again.
    setIsInSettings(false);
    void askPermission();
  }, isInSettings);
  // Used for a blocked permission, for which the system no longer shows its own dialog.
  const openSettings = () => {
    setIsInSettings(true);
    urlOpener.open("app-settings:").catch(crashReports.report);
  };

  // `SelectCity` calls `setHome` with a place id and closes at once, so the details load while
  // this step is visible again.
  const selectCity = generateGoToRoute({ navigation, params: { setCity: setHome }, routeName: "SelectCity" });
  // With `validLocation` set to true, the sign-up goes from step 3 to 5 and passes over the notice
  // about missing partners. "Skip" takes the same way, even without a home.
  const goToNextStep = () => next({ validLocation: true });
  const isKnown = permission !== undefined;
  return (
    <WizardStep
      isNextDisabled={!home.state || isLoading}
      next={() => (home.state ? goToNextStep() : alert("Error", "Please select a location"))}
      skip={goToNextStep}
      title={`Hi ${firstname}! Let's get you connected with local instructors and classes. Tell us where you call home.`}
    >
      {home.city && home.state ? (
        <View style={styles.place}>
          <Picture color={colors.white[900]} height={62} source={assets.checkin} width={62} />
          <Text style={wizardStyles.text}>{home.city}</Text>
          <Text style={[wizardStyles.text, styles.state]}>{home.state}</Text>
          <Touchable hitSlop={12} onPress={selectCity} style={styles.link}>
            <Text style={wizardStyles.link}>Change Location</Text>
          </Touchable>
        </View>
      ) : isLoading ? (
        <View>
          <Text style={wizardStyles.text}>Checking Location...</Text>
          <ActivityIndicator aria-hidden color={colors.white[900]} size="large" style={styles.spinner} />
        </View>
      ) : (
        <View>
          <WizardButton
            label={
              isKnown && permission !== "denied" ? "Use My Current Location" : "Enable Location Services"
            }
            onPress={permission === "blocked" ? openSettings : askPermission}
          />
          {isKnown && <WizardButton label="Search Cities" onPress={selectCity} />}
        </View>
      )}
      <Text style={[wizardStyles.text, styles.credit]}>Powered by Google</Text>
    </WizardStep>
  );
};

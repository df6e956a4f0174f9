import { alert, crashReports, settings, storeRating } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import dayjs from "dayjs";
import { isWeb } from "../../../utilities/platform";

const LAST_PROMPTED_KEY = "@AppReview:lastPrompted";

const promptForFeedback = () =>
  alert(
    "We’re sorry to hear that",
    `Let us know how we can improve Quorvale by sending a note to ${settings.SUPPORT_EMAIL}`,
  );

/**
 * Asks members who enjoy the app for a rating. The prompt appears only once on each phone, and never on the
 * web site.
 */
export const promptForRating = async (): Promise<void> => {
  if (isWeb || (await AsyncStorage.getItem(LAST_PROMPTED_KEY))) return;
  alert(
    "Are you enjoying Quorvale?",
    "",
    [
      { onPress: promptForFeedback, style: "cancel", text: "No" },
      { onPress: () => void storeRating.requestRating().catch(crashReports.report), text: "Yes" },
    ],
    { cancelable: true },
  );
  await AsyncStorage.setItem(LAST_PROMPTED_KEY, JSON.stringify(dayjs().unix()));
};

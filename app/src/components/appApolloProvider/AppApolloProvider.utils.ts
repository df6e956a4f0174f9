import { pushMessaging } from "@quorvale/device";

const TIMEOUT_MS = 3000;

/**
 * Requests the phone's push token. If this fails or takes too long, the app starts without a token. A late
 * token is still stored.
 */
export const updateFirebaseToken = ({
  setFirebaseToken,
}: {
  setFirebaseToken: (token: string) => void;
}): void => {
  const continueWithoutToken = () => setFirebaseToken("");
  const timer = setTimeout(continueWithoutToken, TIMEOUT_MS);
  pushMessaging
    .getToken()
    .then(setFirebaseToken, continueWithoutToken)
    .finally(() => clearTimeout(timer));
};

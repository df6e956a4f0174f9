import { pushMessaging } from "@quorvale/device";

const TIMEOUT_MS = 3000;

/** Asks for the phone's push token. The app starts without one when it fails or takes long; one that is late still counts. */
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

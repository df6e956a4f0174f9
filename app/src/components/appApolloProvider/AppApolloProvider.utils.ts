import { pushMessaging } from "@quorvale/device";

const PATIENCE = 3000;

/** Asks for the phone's push token. The app starts without one when it fails or takes long; one that is late still counts. */
export const updateFirebaseToken = ({
  setFirebaseToken,
}: {
  setFirebaseToken: (token: string) => void;
}): void => {
  const goOnWithout = () => setFirebaseToken("");
  const patience = setTimeout(goOnWithout, PATIENCE);
  pushMessaging
    .getToken()
    .then(setFirebaseToken, goOnWithout)
    .finally(() => clearTimeout(patience));
};

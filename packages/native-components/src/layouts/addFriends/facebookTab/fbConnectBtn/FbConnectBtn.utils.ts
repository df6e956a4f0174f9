import type { ErrorLike } from "@apollo/client";
import { alert, crashReports, facebook, permissions } from "@quorvale/device";
import { promptOpenSettings } from "../../../../utilities/device";
import { showErrorAlert } from "../../../../utilities/errors";

const FRIEND_LIST_PERMISSION = "user_friends";

/** Whether the phone lets Facebook give out the friend list. Only an iPhone asks. */
const requestTrackingPermission = async (): Promise<boolean> => {
  const status = await permissions.request("tracking");
  if (status !== "denied" && status !== "blocked") return true;
  promptOpenSettings(
    "Facebook isn’t connected",
    "Facebook shares your friend list only with apps that may track you. You can allow it in your phone’s settings.",
  );
  return false;
};

const logIn = async (): Promise<string | null> => {
  if (!(await requestTrackingPermission())) return null;
  const { grantedPermissions, isCancelled } = await facebook.logIn([
    "public_profile",
    FRIEND_LIST_PERMISSION,
  ]);
  if (isCancelled) return null;
  if (grantedPermissions.includes(FRIEND_LIST_PERMISSION)) return facebook.getAccessToken();
  alert(
    "Friend List Access not Granted",
    "We need access to your friend list in order to provided an enriched social experience, allowing you to add friends from your Facebook account.",
  );
  return null;
};

/** Asks for the friend list at Facebook. The server finds the friends only once it knows whose list it is. */
export const generatePromptPermissions =
  ({
    linkFacebookAccount,
    setFacebookToken,
  }: {
    linkFacebookAccount: (variables: { input: { accessToken: string } }) => Promise<{ error?: ErrorLike }>;
    setFacebookToken: (accessToken: string) => void;
  }) =>
  async (): Promise<void> => {
    const accessToken = await logIn().catch((error: unknown) => {
      crashReports.report(error);
      return null;
    });
    if (!accessToken) return;
    const { error } = await linkFacebookAccount({ input: { accessToken } });
    if (error) showErrorAlert(error, undefined, "Your Facebook account isn’t connected. Please try again.");
    else setFacebookToken(accessToken);
  };

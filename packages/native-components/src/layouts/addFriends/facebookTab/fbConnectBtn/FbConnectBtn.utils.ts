import type { ErrorLike } from "@apollo/client";
import { alert, crashReports, facebook, permissions } from "@quorvale/device";
import { promptOpenSettings } from "../../../../utilities/device";
import { showErrorAlert } from "../../../../utilities/errors";

const FRIEND_LIST_PERMISSION = "user_friends";

/**
 * Asks for permission to track the user. Facebook doesn't share the friend list without it. Only iPhones have
 * this prompt.
 */
const requestTrackingPermission = async (): Promise<boolean> => {
  const status = await permissions.request("tracking");
  if (status !== "denied" && status !== "blocked") return true;
  promptOpenSettings(
    "Facebook isn’t connected",
    "Facebook only shares your friend list with apps that are allowed to track you. You can allow tracking in your phone’s settings.",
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
    "We need access to your friend list in order to provide an enriched social experience, allowing you to add friends from your Facebook account.",
  );
  return null;
};

/**
 * Creates a handler that connects the user's Facebook account. Link the account before storing the access
 * token. The stored token makes the friend list load, and the server only finds friends for linked accounts.
 */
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
    if (error)
      showErrorAlert(error, undefined, "We couldn’t connect your Facebook account. Please try again.");
    else setFacebookToken(accessToken);
  };

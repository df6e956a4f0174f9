import { useNavigation, useRoute } from "@react-navigation/native";
import { generateCheckAuthentication, registerLink } from "../utilities/navigation";
import { useAuthorizedUserId } from "./member";

/**
 * Returns a function for actions that need an account. For example, `requireLogin(save)` calls `save` for a
 * signed-in user, and sends a guest to the login. After the login, the current screen opens again with
 * `extraParams`. These can contain a message that the guest has already typed.
 */
export const useLoginGate = (extraParams?: object) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const { name, params } = useRoute();
  if (authorizedUserId == null) registerLink("NewLogin");
  return (callback: () => void): void =>
    generateCheckAuthentication({
      authorizedUserId,
      callback,
      navigation,
      route: { name, params: { ...params, ...extraParams } },
    })();
};

import { useNavigation, useRoute } from "@react-navigation/native";
import { generateCheckAuthentication } from "../utilities/navigation";
import { useAuthorizedUserId } from "./member";

/**
 * The login gate of the current screen: `requireLogin(save)` runs what needs an account, or leads a guest to the login.
 * `extraParams` are parameters with which the screen opens after it, such as what the guest had typed.
 */
export const useLoginGate = (extraParams?: object) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const { name, params } = useRoute();
  return (callback: () => void): void =>
    generateCheckAuthentication({
      authorizedUserId,
      callback,
      navigation,
      route: { name, params: { ...params, ...extraParams } },
    })();
};

import { useNavigation, useRoute } from "@react-navigation/native";
import { generateCheckAuthentication } from "../utilities/navigation";
import { useAuthorizedUserId } from "./member";

/**
 * Returns a function for actions that need an account: `requireLogin(save)` calls `save`, or sends a guest to the login. After
 * the login, the current screen opens again with `extraParams`, such as a text that the guest had typed.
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

import type { ErrorLike } from "@apollo/client";
import { useStore } from "react-redux";
import { type RootState, reduxStore, signInWithResult, type TokenResult } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { navigateAfterSignIn } from "../../utilities/navigation";

type SignInScreen = Pick<ScreenProps<"NewLogin" | "Signup">, "navigation" | "route">;

/**
 * Returns a function that completes the login or sign-up. It takes the request for the access token, and leads the user back to
 * the screen from which they came. If the request fails, it returns the error.
 */
export const useSignIn = ({ navigation, route }: SignInScreen) => {
  const store = useStore<RootState>();
  return async (request: Promise<TokenResult>): Promise<ErrorLike | undefined> => {
    const error = await signInWithResult(store, request);
    // If the user has left the screen in the meantime, they stay where they are.
    if (error || !navigation.isFocused()) return error;
    const { originalParams, originalRouteName } = route.params ?? {};
    const { appMode, deepLink } = store.getState().user;
    navigateAfterSignIn({
      appMode,
      clearDeepLink: () => store.dispatch(reduxStore.user.actions.clearDeepLink()),
      deepLink,
      navigation,
      originalParams,
      originalRouteName,
    });
    return undefined;
  };
};

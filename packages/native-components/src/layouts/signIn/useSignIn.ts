import type { ErrorLike } from "@apollo/client";
import { useStore } from "react-redux";
import { type RootState, reduxStore, signInWithResult, type TokenResult } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { navigateAfterSignIn } from "../../utilities/navigation";

type SignInScreen = Pick<ScreenProps<"NewLogin" | "Signup">, "navigation" | "route">;

/**
 * Returns a function that completes the login or sign-up. `request` fetches the access token. If it succeeds,
 * the user returns to where they came from. If it fails, the function returns the error.
 */
export const useSignIn = ({ navigation, route }: SignInScreen) => {
  const store = useStore<RootState>();
  return async (request: Promise<TokenResult>): Promise<ErrorLike | undefined> => {
    const error = await signInWithResult(store, request);
    // Doesn't navigate if the user has already left this screen.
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

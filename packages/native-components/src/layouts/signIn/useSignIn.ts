import type { ErrorLike } from "@apollo/client";
import { useStore } from "react-redux";
import { type RootState, reduxStore, signInWithResult, type TokenResult } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { navigateAfterSignIn } from "../../utilities/navigation";

type SignInScreen = Pick<ScreenProps<"NewLogin" | "Signup">, "navigation" | "route">;

/**
 * The last act of both screens. The function that it gives takes the request that brings the token, and leads the person
 * back to where the sign-in was asked for. Otherwise it hands over what went wrong.
 */
export const useSignIn = ({ navigation, route }: SignInScreen) => {
  const store = useStore<RootState>();
  return async (request: Promise<TokenResult>): Promise<ErrorLike | undefined> => {
    const error = await signInWithResult(store, request);
    // Whoever went back while the answer was under way stays there.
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

import { useStore } from "react-redux";
import { type RootState, reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { leaveSignIn } from "../../utilities/navigation";

type SignInScreen = Pick<ScreenProps<"NewLogin" | "Signup">, "navigation" | "route">;

const { clearDeepLink, setAuthToken } = reduxStore.user.actions;

/** Gives the last act of both screens: the person is signed in and comes back to where the sign-in was asked for. */
export const useFinishSignIn = ({ navigation, route }: SignInScreen) => {
  const { dispatch, getState } = useStore<RootState>();
  return (session: { token: string; userId?: number }): void => {
    dispatch(setAuthToken(session));
    // Whoever went back while the answer was under way stays there.
    if (!navigation.isFocused()) return;
    const { originalParams, originalRouteName } = route.params ?? {};
    leaveSignIn({
      clearDeepLink: () => dispatch(clearDeepLink()),
      deepLink: getState().user.deepLink,
      navigation,
      originalParams,
      originalRouteName,
    });
  };
};

import type { ErrorLike } from "@apollo/client";
import { useStore } from "react-redux";
import { REFUSED_WITHOUT_REASON } from "../../graphql";
import { type RootState, reduxStore, signIn } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { leaveSignIn } from "../../utilities/navigation";

type SignInScreen = Pick<ScreenProps<"NewLogin" | "Signup">, "navigation" | "route">;

type Answer = {
  record?: { accessToken: string | null; user: { id: number } | null };
  error?: ErrorLike;
};

/**
 * The last act of both screens. The function that it gives takes the request that brings the token, and leads the person
 * back to where the sign-in was asked for. Otherwise it hands over what went wrong.
 */
export const useSignIn = ({ navigation, route }: SignInScreen) => {
  const store = useStore<RootState>();
  return async (request: Promise<Answer>): Promise<ErrorLike | undefined> => {
    const isSignedIn = await signIn(
      store,
      request.then(({ record }) =>
        record?.accessToken ? { token: record.accessToken, userId: record.user?.id } : null,
      ),
    );
    if (!isSignedIn) return (await request).error ?? new Error(REFUSED_WITHOUT_REASON);
    // Whoever went back while the answer was under way stays there.
    if (!navigation.isFocused()) return undefined;
    const { originalParams, originalRouteName } = route.params ?? {};
    leaveSignIn({
      clearDeepLink: () => store.dispatch(reduxStore.user.actions.clearDeepLink()),
      deepLink: store.getState().user.deepLink,
      navigation,
      originalParams,
      originalRouteName,
    });
    return undefined;
  };
};

import type { ErrorLike } from "@apollo/client";
import { REJECTED_WITHOUT_REASON } from "../graphql";
import { signIn } from "./signIn";

/** The outcome of a mutation that returns a token. */
export type TokenResult = {
  record?: { accessToken: string | null; user: { id: number } | null };
  error?: ErrorLike;
};

/** Signs the user in with the result of a mutation. If that fails, resolves to the error. */
export const signInWithResult = async (
  store: Parameters<typeof signIn>[0],
  request: Promise<TokenResult>,
): Promise<ErrorLike | undefined> => {
  const isSignedIn = await signIn(
    store,
    request.then(({ record }) =>
      record?.accessToken ? { token: record.accessToken, userId: record.user?.id } : null,
    ),
  );
  return isSignedIn ? undefined : ((await request).error ?? new Error(REJECTED_WITHOUT_REASON));
};

import type { ErrorLike } from "@apollo/client";
import { REJECTED_WITHOUT_REASON } from "../graphql";
import { signIn } from "./signIn";

/** The outcome of a mutation that returns a token. */
export type TokenResult = {
  record?: { accessToken: string | null; user: { id: number } | null };
  error?: ErrorLike;
};

/** Signs the user in. Resolves to the error if that fails. */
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

import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { throwError } from "rxjs";
import { SessionEndedError } from "../../graphql";
import { useSendBuddyPass } from "./useSendBuddyPass";

test("a buddy pass with a lost response isn't sent twice; the member has to confirm if it may still be sent", async () => {
  const networkError = new Error("Network request failed");
  const send = jest.fn(() => throwError(() => networkError));
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    defaultOptions: { mutate: { errorPolicy: "all" } },
    link: new ApolloLink(send),
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  // Mounts the hook again for each attempt, as if the app had been restarted.
  const remountAndSend = async (refetch: Parameters<typeof useSendBuddyPass>[0]["refetch"]) => {
    const options = { goBack: jest.fn(), refetch, userId: 2 };
    const { result } = await renderHook(() => useSendBuddyPass(options), { wrapper });
    await act(() => result.current[0]("+12025550105"));
  };
  // The number of remaining passes at each refetch, or null without a connection. The first attempt gets no
  // response, and the second has no connection. In the third, one pass is missing, so the first attempt has
  // succeeded.
  const remainingCounts = [2, null, null, 1, 1];
  const refetch = async () => {
    const remainingBuddyPassCount = remainingCounts.shift() ?? null;
    return remainingBuddyPassCount === null
      ? { error: networkError }
      : { data: { user: { remainingBuddyPassCount } } };
  };
  for (const title of ["We didn’t get a response", "Something went wrong", "Buddy Pass On Its Way"]) {
    await remountAndSend(refetch);
    expect(openDialogs).toMatchObject([{ label: title }]);
    pressDialogButton("OK");
  }
  expect(send).toHaveBeenCalledTimes(1);

  // This response is lost as well, but no pass is missing. The server may still be processing the request, so
  // the next attempt first asks the member.
  await remountAndSend(async () => ({ data: { user: { remainingBuddyPassCount: 1 } } }));
  pressDialogButton("OK");
  const promptedSend = remountAndSend(async () => ({ data: { user: { remainingBuddyPassCount: 1 } } }));
  await waitFor(() => pressDialogButton("Not Now"));
  await promptedSend;
  expect(send).toHaveBeenCalledTimes(2);

  await remountAndSend(async () => ({ error: new SessionEndedError() }));
  expect(openDialogs).toEqual([]);
});

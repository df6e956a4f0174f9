import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { throwError } from "rxjs";
import { SessionEnded } from "../../graphql";
import { useSendBuddyPass } from "./useSendBuddyPass";

test("a pass whose answer was lost isn't sent again, and not while nobody knows whether it went out", async () => {
  const lost = new Error("Network request failed");
  const send = jest.fn(() => throwError(() => lost));
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    defaultOptions: { mutate: { errorPolicy: "all" } },
    link: new ApolloLink(send),
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  // Each time the app was closed and opened again.
  const press = async (refetch: Parameters<typeof useSendBuddyPass>[0]["refetch"]) => {
    const options = { goBack: jest.fn(), refetch, userId: 2 };
    const { result } = await renderHook(() => useSendBuddyPass(options), { wrapper });
    await act(() => result.current[0]("+12025550105"));
  };
  const counts = [2, null, null, 1];
  const refetch = async () => {
    const remainingBuddyPassCount = counts.shift() ?? null;
    return remainingBuddyPassCount === null
      ? { error: lost }
      : { data: { user: { remainingBuddyPassCount } } };
  };
  for (const title of ["Something went wrong", "Something went wrong", "Buddy Pass On Its Way"]) {
    await press(refetch);
    expect(openDialogs).toMatchObject([{ label: title }]);
    pressDialogButton("OK");
  }
  expect(send).toHaveBeenCalledTimes(1);

  await press(async () => ({ error: new SessionEnded() }));
  expect(openDialogs).toEqual([]);
});

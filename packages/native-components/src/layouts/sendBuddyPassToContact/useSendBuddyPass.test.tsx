import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { throwError } from "rxjs";
import { useSendBuddyPass } from "./useSendBuddyPass";

test("a pass whose answer was lost isn't sent again, and not while nobody knows whether it went out", async () => {
  const send = jest.fn(() => throwError(() => new Error("Network request failed")));
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    defaultOptions: { mutate: { errorPolicy: "all" } },
    link: new ApolloLink(send),
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  let count: number | null = 2;
  const options = { goBack: jest.fn(), refetchCount: async () => count };
  const { result } = await renderHook(() => useSendBuddyPass(options), { wrapper });
  for (const [countThen, title] of [
    [2, "Something went wrong"],
    [null, "Something went wrong"],
    [1, "Buddy Pass On Its Way"],
  ] as const) {
    count = countThen;
    await act(() => result.current[0]("+12025550105"));
    expect(openDialogs).toMatchObject([{ label: title }]);
    pressDialogButton("OK");
  }
  expect(send).toHaveBeenCalledTimes(1);
});

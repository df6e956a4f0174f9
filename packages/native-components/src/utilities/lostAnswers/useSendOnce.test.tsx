/*
 * Runs `useSendOnce` against a fake server that does the work but loses its answer. Two presses
 * overlap, then a third comes once the evidence can be read. The shared `moods` array is the
 * server's record, and `answers` holds the replies back.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { findByNewId, useSendOnce } from ".";

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

test("what is pressed again while it is under way is meant twice, and what got lost isn't", async () => {
  const moods: { id: number }[] = [];
  const answers: (() => void)[] = [];
  // The mood is stored before the wait, so it exists although the caller only ever gets an error.
  const send = jest.fn(async () => {
    moods.push({ id: moods.length });
    await new Promise<void>((resolve) => answers.push(resolve));
    return { error: new Error("Network request failed") };
  });
  let isOutOfReach = true;
  const evidence = findByNewId(
    async () => (isOutOfReach ? undefined : moods),
    () => [],
  );
  const { result } = await renderHook(() => useSendOnce({ evidence, isEachForItself: true, send }), {
    wrapper,
  });
  await act(async () => {
    const presses: Promise<unknown>[] = [];
    for (const total of [1, 2]) {
      presses.push(result.current("💪"));
      // A timer turn lets the pending promise steps reach `send` before the count is checked.
      await new Promise((resolve) => setTimeout(resolve));
      expect(send).toHaveBeenCalledTimes(total);
    }
    for (const answer of answers) answer();
    await Promise.all(presses);
  });
  isOutOfReach = false;
  // The third press resolves to the first mood, id 0, without a third send.
  expect(await result.current("💪")).toEqual({ record: { id: 0 } });
  expect(send).toHaveBeenCalledTimes(2);
});

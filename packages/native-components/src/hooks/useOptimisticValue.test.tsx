import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { OutcomeUnknownError, SessionEndedError } from "../graphql";
import { useOptimisticValue } from "./useOptimisticValue";

beforeEach(() => {
  jest.useFakeTimers();
});

type Options = Parameters<typeof useOptimisticValue<boolean>>[0];

const useTwoWidgets = (options: Options) =>
  [useOptimisticValue(options), useOptimisticValue(options)] as const;

/** Renders two widgets that show the same record. Requests stay pending until the test calls `respond`. */
const renderWidgets = async () => {
  const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const sent: boolean[] = [];
  const resolvers: ((outcome: { error?: Error }) => void)[] = [];
  const onSettled = jest.fn();
  const send = (value: boolean) => {
    sent.push(value);
    return new Promise<{ error?: Error }>((resolve) => resolvers.push(resolve));
  };
  const options = { key: "Gym2:7.isFavorite", onSettled, send };
  const { rerender, result } = await renderHook(useTwoWidgets, {
    initialProps: { ...options, value: false },
    wrapper,
  });
  return {
    respond: async (error?: Error) => {
      resolvers.shift()?.({ error });
      await act(() => jest.advanceTimersByTimeAsync(500));
    },
    getShownValues: () => result.current.map(([value]) => value),
    onSettled,
    press: (widget: 0 | 1, value: boolean) => act(async () => result.current[widget][1](value)),
    sent,
    setServerValue: (value: boolean) => rerender({ ...options, value }),
  };
};

test("sends one change at a time, and shows the latest value in all widgets", async () => {
  const { respond, getShownValues, onSettled, press, sent, setServerValue } = await renderWidgets();
  await press(0, true);
  expect(getShownValues()).toEqual([true, true]);
  await press(1, false);
  expect([getShownValues(), sent]).toEqual([[false, false], [true]]);

  await respond();
  expect(sent).toEqual([true, false]);
  await press(0, true);
  await press(0, false);
  await respond();
  expect(sent).toEqual([true, false]);
  expect(onSettled.mock.calls).toEqual([[false, undefined]]);
  await setServerValue(true);
  expect(getShownValues()).toEqual([true, true]);
});

test("shows the server's value after an error, unless the user has changed the value since", async () => {
  const { respond, getShownValues, onSettled, press, sent } = await renderWidgets();
  const error = new Error("Offline");
  await press(0, true);
  await respond(error);
  expect([getShownValues(), onSettled.mock.calls]).toEqual([[false, false], [[true, error]]]);

  // The server may have saved the first value, although its response was lost. So the second value is sent as
  // well.
  await press(0, true);
  await press(0, false);
  await respond(error);
  expect(sent).toEqual([true, true, false]);

  // `onSettled` gets a normal network error instead, because the alert for that error can say what wasn't
  // saved.
  await respond(new OutcomeUnknownError());
  expect(onSettled.mock.lastCall?.[1]).not.toBeInstanceOf(OutcomeUnknownError);
});

test("sends and reports nothing after the user has signed out", async () => {
  const { respond, getShownValues, onSettled, press, sent } = await renderWidgets();
  await press(0, true);
  await press(0, false);
  await respond(new SessionEndedError());
  expect([getShownValues(), sent, onSettled.mock.calls]).toEqual([[false, false], [true], []]);
});

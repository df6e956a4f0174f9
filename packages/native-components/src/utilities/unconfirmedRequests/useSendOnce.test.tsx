/*
 * Renders `useSendOnce` as screens would and checks which presses it treats as retries, as new
 * requests or as cases for the prompt. The fake server stores a note first and then reports a
 * network error, so the number of notes shows how often something was really sent. Opening a
 * screen renders the hook anew and gives it a new opening time, while unconfirmed requests outlive
 * the screen under their user and key.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { configureStore } from "@reduxjs/toolkit";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import { OutcomeUnknownError } from "../../graphql";
import { reduxStore } from "../../reduxStore";
import { createNewIdCheck, noOutcomeCheck, ResendDeclinedError, useSendOnce } from ".";

/**
 * The hook needs a client only to refetch active queries, so the link doesn't have to deliver
 * anything.
 */
const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const store = configureStore({ reducer: { user: reduxStore.user.reducer } });
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <ApolloProvider client={client}>{children}</ApolloProvider>
  </Provider>
);

const signIn = (userId: number) =>
  act(() => store.dispatch(reduxStore.user.actions.setAuthToken({ token: "token", userId })));

/** Creates a server that carries out all requests but never responds. */
const createServer = () => {
  const notes: { id: number; text: string }[] = [];
  const server = { response: Promise.resolve(), isUnreachable: true, notes };
  const outcomeCheck = createNewIdCheck(
    async (text: string) => (server.isUnreachable ? undefined : notes.filter((note) => note.text === text)),
    () => [],
  );
  const send = async (text: string) => {
    // Stored before the wait, so the note already exists while its request is still in flight.
    notes.push({ id: notes.length + 1, text });
    await server.response;
    return { error: new Error("Network request failed") };
  };
  /** Opens a screen that sends notes, and returns its `send` function. */
  const openScreen = async (options: { isKeyedByContent?: boolean; key: string }) => {
    // Every call has its own `openedTime`. Requests sent before it count as coming from an earlier
    // screen.
    const { result } = await renderHook(() => useSendOnce({ outcomeCheck, send, ...options }), { wrapper });
    return result.current;
  };
  return { openScreen, server };
};

beforeEach(() => signIn(1));

test("an equal text is sent again while the first is in flight, but not after its response was lost", async () => {
  const { openScreen, server } = createServer();
  const press = await openScreen({ isKeyedByContent: true, key: "Chat:1" });
  const { promise, resolve } = Promise.withResolvers<void>();
  server.response = promise;
  const presses: Promise<unknown>[] = [];
  // The presses can't be awaited here, because the response is held back. The second one is sent
  // without a prompt, as the pending request came from the same open screen.
  for (const total of [1, 2]) {
    presses.push(press("Hi"));
    await waitFor(() => expect(server.notes).toHaveLength(total));
  }
  // If a user reopens the screen and sends the same text again, they may only want to make sure that it has
  // arrived.
  const dateNow = jest.spyOn(Date, "now").mockReturnValue(Date.now() + 1);
  const secondPress = (await openScreen({ isKeyedByContent: true, key: "Chat:1" }))("Hi");
  await waitFor(() =>
    expect(openDialogs).toMatchObject([{ label: "Your last attempt may have gone through" }]),
  );
  pressDialogButton("Not Now");
  expect(await secondPress).toEqual({ error: expect.any(ResendDeclinedError) });
  dateNow.mockRestore();
  resolve();
  await Promise.all(presses);
  server.isUnreachable = false;
  // The request is no longer pending, so this press is a retry instead of a repeat. The check
  // finds a note, and nothing is sent.
  expect(await press("Hi")).toEqual({ record: { id: 1, text: "Hi" } });
  expect(server.notes).toHaveLength(2);
});

test("an unconfirmed request is remembered for its user and key, even after the screen has closed", async () => {
  const { openScreen, server } = createServer();
  expect(await (await openScreen({ key: "Class" }))("Yoga")).toEqual({
    error: expect.any(OutcomeUnknownError),
  });
  server.isUnreachable = false;
  // The lost request is stored for `1:Class`. This press uses `1:Template` and the next one
  // `2:Class`, so neither finds it and both are sent, which makes three notes.
  await (await openScreen({ key: "Template" }))("Yoga");
  await signIn(2);
  await (await openScreen({ key: "Class" }))("Yoga");
  expect(server.notes).toHaveLength(3);
  await signIn(1);
  const secondPress = (await openScreen({ key: "Class" }))("Yoga");
  // The user has entered the text again, and may want to send it twice.
  await waitFor(() => expect(openDialogs).toMatchObject([{ label: "Your last attempt went through" }]));
  pressDialogButton("Not Now");
  expect(await secondPress).toEqual({ error: expect.any(ResendDeclinedError) });
  expect(server.notes).toHaveLength(3);
});

test("extra arguments are sent, but not stored", async () => {
  const send = jest.fn(async (_text: string, _photo: string) => ({
    error: new Error("Network request failed"),
  }));
  const options = { outcomeCheck: noOutcomeCheck, key: "Photo", send };
  const { result } = await renderHook(() => useSendOnce(options), { wrapper });
  await result.current("Yoga", "a large photo");
  expect(send.mock.calls).toEqual([["Yoga", "a large photo"]]);
  const stored = JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
  expect(stored).toContain("Yoga");
  // The comparison is case-sensitive, so the "Photo" in the storage key doesn't match. Only the
  // extra argument could.
  expect(stored).not.toContain("photo");
});

test("a text that stays on an open screen for hours isn't sent twice, but a retyped one can be", async () => {
  let now = Date.now();
  // Each call returns a later time, so no two events share a millisecond and comparisons with
  // `enteredTime` are unambiguous.
  jest.spyOn(Date, "now").mockImplementation(() => ++now);
  const { openScreen, server } = createServer();
  const press = await openScreen({ isKeyedByContent: true, key: "Chat:2" });
  await press("Hi");
  server.isUnreachable = false;
  // Two hours exceed the maximum age of one hour. The request is still remembered, because it was
  // sent after the screen was opened.
  now += 7_200_000;
  // Some keyboards add a space after a word.
  expect(await press("Hi ")).toEqual({ record: { id: 1, text: "Hi" } });

  server.isUnreachable = true;
  await press("Yes");
  server.isUnreachable = false;
  // The response is lost, but the check finds the note, which counts as a success. `enteredTime`
  // is now later than the unconfirmed "Yes", so the next "Yes" counts as retyped and leads to the
  // prompt.
  await press("Are you there?");
  const secondPress = press("Yes");
  await waitFor(() => expect(openDialogs).toMatchObject([{ label: "Your last attempt went through" }]));
  pressDialogButton("Send");
  await secondPress;
  expect(server.notes.map(({ text }) => text)).toEqual(["Hi", "Yes", "Are you there?", "Yes"]);
});

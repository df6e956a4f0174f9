/*
 * Presses a send button against a fake notes server and checks whether `sendOnce` sends again,
 * returns the record it finds, or asks the user first. The handler passed to a press plays the
 * server: it decides whether the note is stored and which error comes back. `isUnreachable`
 * decides whether the outcome check gets an answer. A later press then finds what an earlier one
 * left in the unconfirmed request store. The phone's network state and the open dialogs are shared
 * between tests.
 */
import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { OutcomeUnknownError } from "../../graphql";
import { createChangeCheck, createNewIdCheck, noOutcomeCheck } from "./outcomeChecks";
import { ResendDeclinedError, type SendOnceOptions, type SentRequest, sendOnce } from "./sendOnce";
import { createUnconfirmedRequestStore } from "./unconfirmedRequestStore";

type Note = { id: number; text: string };
type Options = SendOnceOptions<string, unknown, Note>;
type Server = { isUnreachable: boolean; notes: Note[] };

const networkError = new Error("Network request failed");
const rejection = new Error("GraphQL error: Not now");

let userCount = 0;

/**
 * Creates a server that stores a user's notes. `press` sends a note, and the test decides how the server
 * handles it.
 */
const openNotes = (options?: Partial<Options>) => {
  const server: Server = { isUnreachable: false, notes: [{ id: 1, text: "Hi" }] };
  // The store keeps its requests in a map that outlives a single test. A new key for each server
  // keeps one test's unconfirmed request out of the next.
  const request = createUnconfirmedRequestStore<SentRequest<string, unknown>>(`notes of ${++userCount}`);
  // Undefined stands for a server that can't be asked, which leaves the outcome unknown. An empty
  // list is an answer: there is no such note.
  const findNotes = async (text: string) =>
    server.isUnreachable ? undefined : server.notes.filter((note) => note.text === text);
  const press = (text: string, handleRequest: () => ErrorLike | undefined) =>
    sendOnce<string, unknown, Note>(text, {
      outcomeCheck: createNewIdCheck(findNotes),
      request,
      send: async () => ({ error: handleRequest() }),
      ...options,
    });
  const addNote = (text: string) => server.notes.push({ id: server.notes.length + 1, text });
  return { press, server, addNote };
};

/**
 * The note reads "Hi" both before and after a request with that text, so the check can't tell
 * whether the request changed anything.
 */
const alwaysAppliedCheck = createChangeCheck(
  async () => ({ id: 1, text: "Hi" }),
  (note, text: string) => note.text === text,
);

/**
 * For presses that must not reach the server. The error rejects the promise of `press` instead of
 * being returned as `error`, so it can't pass for an ordinary failure.
 */
const failOnSend = () => {
  throw new Error("This was sent twice");
};

/**
 * Read before a test disconnects the phone, so that the connection can be restored afterwards.
 */
const { network } = phone.state;
const disconnect = () =>
  phone.change({ network: { isConnected: false, isInternetReachable: false, type: "none" } });

test("a request whose response was lost returns the new record, even if an equal one existed before", async () => {
  const { press, addNote } = openNotes();
  const outcome = await press("Hi", () => {
    addNote("Hi");
    return networkError;
  });
  // The older note has the same text but ID 1. Only the note with ID 2 is new since the request.
  expect(outcome).toEqual({ record: { id: 2, text: "Hi" } });
});

test("an unconfirmed request is checked before anything is sent again, once the phone is back online", async () => {
  const { press, server, addNote } = openNotes();
  const outcome = await press("Hi", () => {
    addNote("Hi");
    server.isUnreachable = true;
    return networkError;
  });
  expect(outcome.error).toBeInstanceOf(OutcomeUnknownError);
  // Online, an unknown outcome would lead to the prompt. Offline, the second press returns the
  // error without a dialog, because nothing could be sent anyway.
  disconnect();
  expect((await press("Hi", failOnSend)).error).toBeInstanceOf(OutcomeUnknownError);
  phone.change({ network });
  server.isUnreachable = false;
  // The check now finds the note. The content is the same and no `enteredTime` is given, so this
  // press counts as a retry and gets the record.
  expect(await press("Hi", failOnSend)).toEqual({ record: { id: 2, text: "Hi" } });
  expect(openDialogs).toEqual([]);
});

test("requests are also sent in an older Safari without Promise.withResolvers", async () => {
  const withResolvers = jest.spyOn(Promise, "withResolvers").mockImplementation(() => {
    throw new TypeError("Promise.withResolvers is not a function");
  });
  const { press, server, addNote } = openNotes();
  // `addNote` returns the new length of the list, so `void` is needed to report no error.
  await press("Ho", () => void addNote("Ho"));
  withResolvers.mockRestore();
  expect(server.notes).toHaveLength(2);
});

test("a request that was rejected or never arrived can be sent again without a prompt", async () => {
  const { press, addNote } = openNotes();
  // The server answers the check and has no new note, so the original error is returned. The
  // request stays stored, but the next press learns that it is "not done" and sends without
  // asking.
  expect(await press("Hi", () => networkError)).toEqual({ error: networkError });
  expect(await press("Hi", () => rejection)).toEqual({ error: rejection });
  await press("Hi", () => void addNote("Hi"));
  expect(openDialogs).toEqual([]);
});

test("an unconfirmed request can be sent again without a prompt if it turns out to have failed", async () => {
  const { press, server, addNote } = openNotes();
  server.isUnreachable = true;
  // The server has no note with this text. Once it answers, the check can therefore rule out the
  // first request, although the notes before it couldn't be read.
  expect((await press("Ho", () => networkError)).error).toBeInstanceOf(OutcomeUnknownError);
  server.isUnreachable = false;
  await press("Ho", () => void addNote("Ho"));
  expect(openDialogs).toEqual([]);
});

test("a request from a phone without a connection can be sent again without a prompt", async () => {
  const { press, server } = openNotes();
  disconnect();
  server.isUnreachable = true;
  // Offline, both presses skip the store and the outcome check. The second one finds no earlier
  // request, and the plain network error is returned instead of an `OutcomeUnknownError`.
  for (const _ of ["first", "second"])
    expect(await press("Hi", () => networkError)).toEqual({ error: networkError });
  phone.change({ network });
  expect(openDialogs).toEqual([]);
});

// A row holds the reason, the options, the text of the second press and part of the prompt's
// title. The first press sends "Hi", so only the last row changes the content. With a
// `duplicateRisk`, the check does answer "not done", but the request is recent enough to complete
// later.
test.each<[string, Parameters<typeof openNotes>[0], string, string]>([
  ["no query can find out its outcome", { outcomeCheck: noOutcomeCheck }, "Hi", "may have gone through"],
  [
    "a duplicate would cost something and the server may still be working",
    { duplicateRisk: "cost" },
    "Hi",
    "may have gone through",
  ],
  [
    "a duplicate would reach many people and the server may still be working",
    { duplicateRisk: "people" },
    "Hi",
    "may have gone through",
  ],
  [
    "the record already had the same content before",
    { outcomeCheck: alwaysAppliedCheck },
    "Hi",
    "may have gone through",
  ],
  ["it succeeded, but had different content", {}, "Ho", "attempt went through"],
])("after an unconfirmed request, the next press shows a prompt if %s", async (_, options, text, title) => {
  const onFound = jest.fn();
  const { press, addNote } = openNotes({ ...options, onFound });
  await press("Hi", () => networkError);
  const isDone = title === "attempt went through";
  // Added after the first press has failed, as if the server had finished late. The second press
  // is then the first to find the note, so `onFound` is called once.
  if (isDone) addNote("Hi");
  const secondPress = press(text, failOnSend);
  // Lets the promises in `sendOnce` run up to the prompt. `secondPress` can't be awaited yet,
  // because it waits for the dialog.
  await new Promise(process.nextTick);
  expect(openDialogs).toMatchObject([{ label: expect.stringContaining(title) }]);
  pressDialogButton("Not Now");
  expect((await secondPress).error).toBeInstanceOf(ResendDeclinedError);
  expect(onFound).toHaveBeenCalledTimes(isDone ? 1 : 0);
  if (!isDone) return;
  // The user knows about the earlier note by now, so the next one is sent without a prompt.
  expect(await press("Hey", () => void addNote("Hey"))).toEqual({});
});

test("nothing is sent again if another alert closes the prompt", async () => {
  const { press } = openNotes({ outcomeCheck: noOutcomeCheck });
  await press("Hi", () => networkError);
  const secondPress = press("Hi", failOnSend);
  await new Promise(process.nextTick);
  alert("You have been signed out");
  expect((await secondPress).error).toBeInstanceOf(ResendDeclinedError);
  pressDialogButton("OK");
});

test.each(["cost", "people"] as const)(
  "a request that has created nothing after minutes can be sent again without a prompt (risk: %s)",
  async (duplicateRisk) => {
    const { press, addNote } = openNotes({ duplicateRisk });
    await press("Hi", () => networkError);
    // Three minutes later, the server can no longer be working on the request. It is still far
    // from expiring after an hour, so the prompt isn't missing just because the request was
    // forgotten.
    jest.spyOn(Date, "now").mockReturnValue(Date.now() + 180_000);
    expect(await press("Hi", () => void addNote("Hi"))).toEqual({ error: undefined });
    expect(openDialogs).toEqual([]);
  },
);

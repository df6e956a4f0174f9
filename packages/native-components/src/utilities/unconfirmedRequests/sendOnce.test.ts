import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { OutcomeUnknownError } from "../../graphql";
import { createChangeCheck, createNewIdCheck, noOutcomeCheck } from "./outcomeChecks";
import { ResendDeclinedError, type SendOnceOptions, type SentRequest, sendOnce } from "./sendOnce";
import { createUnconfirmedRequest } from "./unconfirmedRequest";

type Note = { id: number; text: string };
type Options = SendOnceOptions<string, unknown, Note>;
type Server = { isUnreachable: boolean; notes: Note[] };

const networkError = new Error("Network request failed");
const rejection = new Error("GraphQL error: Not now");

let userCount = 0;

/** Creates a server that stores a user's notes. `press` sends a note, and the test decides how the server handles it. */
const openNotes = (options?: Partial<Options>) => {
  const server: Server = { isUnreachable: false, notes: [{ id: 1, text: "Hi" }] };
  const request = createUnconfirmedRequest<SentRequest<string, unknown>>(`notes of ${++userCount}`);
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

const alwaysAppliedCheck = createChangeCheck(
  async () => ({ id: 1, text: "Hi" }),
  (note, text: string) => note.text === text,
);

const failOnSend = () => {
  throw new Error("This was sent twice");
};

const { network } = phone.state;
const disconnect = () =>
  phone.change({ network: { isConnected: false, isInternetReachable: false, type: "none" } });

test("what was done though its answer got lost is found at once, also beside an equal older record", async () => {
  const { press, addNote } = openNotes();
  const outcome = await press("Hi", () => {
    addNote("Hi");
    return networkError;
  });
  expect(outcome).toEqual({ record: { id: 2, text: "Hi" } });
});

test("without a connection it is looked up before the next press sends anything", async () => {
  const { press, server, addNote } = openNotes();
  const outcome = await press("Hi", () => {
    addNote("Hi");
    server.isUnreachable = true;
    return networkError;
  });
  expect(outcome.error).toBeInstanceOf(OutcomeUnknownError);
  disconnect();
  expect((await press("Hi", failOnSend)).error).toBeInstanceOf(OutcomeUnknownError);
  phone.change({ network });
  server.isUnreachable = false;
  expect(await press("Hi", failOnSend)).toEqual({ record: { id: 2, text: "Hi" } });
  expect(openDialogs).toEqual([]);
});

test("an older Safari sends as well", async () => {
  const withResolvers = jest.spyOn(Promise, "withResolvers").mockImplementation(() => {
    throw new TypeError("Promise.withResolvers is not a function");
  });
  const { press, server, addNote } = openNotes();
  await press("Ho", () => void addNote("Ho"));
  withResolvers.mockRestore();
  expect(server.notes).toHaveLength(2);
});

test("what was refused or never arrived is sent again without a question", async () => {
  const { press, addNote } = openNotes();
  expect(await press("Hi", () => networkError)).toEqual({ error: networkError });
  expect(await press("Hi", () => rejection)).toEqual({ error: rejection });
  await press("Hi", () => void addNote("Hi"));
  expect(openDialogs).toEqual([]);
});

test("what found no server, and isn't there later, is sent again without a question", async () => {
  const { press, server, addNote } = openNotes();
  server.isUnreachable = true;
  expect((await press("Ho", () => networkError)).error).toBeInstanceOf(OutcomeUnknownError);
  server.isUnreachable = false;
  await press("Ho", () => void addNote("Ho"));
  expect(openDialogs).toEqual([]);
});

test("what can't leave the phone is sent again without a question", async () => {
  const { press, server } = openNotes();
  disconnect();
  server.isUnreachable = true;
  for (const _ of ["first", "second"])
    expect(await press("Hi", () => networkError)).toEqual({ error: networkError });
  phone.change({ network });
  expect(openDialogs).toEqual([]);
});

test.each<[string, Parameters<typeof openNotes>[0], string, string]>([
  ["nobody can tell", { outcomeCheck: noOutcomeCheck }, "Hi", "may have worked"],
  ["it costs something and may be done late", { duplicateRisk: "cost" }, "Hi", "may have worked"],
  ["it reaches many people and may be done late", { duplicateRisk: "people" }, "Hi", "may have worked"],
  ["the record held already what was sent", { outcomeCheck: alwaysAppliedCheck }, "Hi", "may have worked"],
  ["something else was done", {}, "Ho", "try worked"],
])("the person is asked first when %s", async (_, options, text, title) => {
  const onFound = jest.fn();
  const { press, addNote } = openNotes({ ...options, onFound });
  await press("Hi", () => networkError);
  const isDone = title === "try worked";
  if (isDone) addNote("Hi");
  const secondPress = press(text, failOnSend);
  await new Promise(process.nextTick);
  expect(openDialogs).toMatchObject([{ label: expect.stringContaining(title) }]);
  pressDialogButton("Not Now");
  expect((await secondPress).error).toBeInstanceOf(ResendDeclinedError);
  expect(onFound).toHaveBeenCalledTimes(isDone ? 1 : 0);
  if (!isDone) return;
  // The user knows about the earlier note by now, so the next one is sent without a prompt.
  expect(await press("Hey", () => void addNote("Hey"))).toEqual({});
});

test("a question that the next alert closes counts as answered with no", async () => {
  const { press } = openNotes({ outcomeCheck: noOutcomeCheck });
  await press("Hi", () => networkError);
  const secondPress = press("Hi", failOnSend);
  await new Promise(process.nextTick);
  alert("You have been signed out");
  expect((await secondPress).error).toBeInstanceOf(ResendDeclinedError);
  pressDialogButton("OK");
});

test.each(["cost", "people"] as const)(
  "what isn't there minutes later wasn't done: %s",
  async (duplicateRisk) => {
    const { press, addNote } = openNotes({ duplicateRisk });
    await press("Hi", () => networkError);
    jest.spyOn(Date, "now").mockReturnValue(Date.now() + 180_000);
    expect(await press("Hi", () => void addNote("Hi"))).toEqual({ error: undefined });
    expect(openDialogs).toEqual([]);
  },
);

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
type Server = { isOutOfReach: boolean; notes: Note[] };

const noAnswer = new Error("Network request failed");
const refusal = new Error("GraphQL error: Not now");

let people = 0;

/** A person who writes notes, and the server that holds them. What a press does there is up to each case. */
const open = (options?: Partial<Options>) => {
  const server: Server = { isOutOfReach: false, notes: [{ id: 1, text: "Hi" }] };
  const request = createUnconfirmedRequest<SentRequest<string, unknown>>(`notes of ${++people}`);
  const find = async (text: string) =>
    server.isOutOfReach ? undefined : server.notes.filter((note) => note.text === text);
  const press = (text: string, act: () => ErrorLike | undefined) =>
    sendOnce<string, unknown, Note>(text, {
      outcomeCheck: createNewIdCheck(find),
      request,
      send: async () => ({ error: act() }),
      ...options,
    });
  const write = (text: string) => server.notes.push({ id: server.notes.length + 1, text });
  return { press, server, write };
};

const alreadyHeld = createChangeCheck(
  async () => ({ id: 1, text: "Hi" }),
  (note, text: string) => note.text === text,
);

const mayNotSend = () => {
  throw new Error("This was sent twice");
};

const { network } = phone.state;
const loseNetwork = () =>
  phone.change({ network: { isConnected: false, isInternetReachable: false, type: "none" } });

test("what was done though its answer got lost is found at once, also beside an equal older record", async () => {
  const { press, write } = open();
  const outcome = await press("Hi", () => {
    write("Hi");
    return noAnswer;
  });
  expect(outcome).toEqual({ record: { id: 2, text: "Hi" } });
});

test("without a connection it is looked up before the next press sends anything", async () => {
  const { press, server, write } = open();
  const outcome = await press("Hi", () => {
    write("Hi");
    server.isOutOfReach = true;
    return noAnswer;
  });
  expect(outcome.error).toBeInstanceOf(OutcomeUnknownError);
  loseNetwork();
  expect((await press("Hi", mayNotSend)).error).toBeInstanceOf(OutcomeUnknownError);
  phone.change({ network });
  server.isOutOfReach = false;
  expect(await press("Hi", mayNotSend)).toEqual({ record: { id: 2, text: "Hi" } });
  expect(openDialogs).toEqual([]);
});

test("an older Safari sends as well", async () => {
  const missing = jest.spyOn(Promise, "withResolvers").mockImplementation(() => {
    throw new TypeError("Promise.withResolvers is not a function");
  });
  const { press, server, write } = open();
  await press("Ho", () => void write("Ho"));
  missing.mockRestore();
  expect(server.notes).toHaveLength(2);
});

test("what was refused or never arrived is sent again without a question", async () => {
  const { press, write } = open();
  expect(await press("Hi", () => noAnswer)).toEqual({ error: noAnswer });
  expect(await press("Hi", () => refusal)).toEqual({ error: refusal });
  await press("Hi", () => void write("Hi"));
  expect(openDialogs).toEqual([]);
});

test("what found no server, and isn't there later, is sent again without a question", async () => {
  const { press, server, write } = open();
  server.isOutOfReach = true;
  expect((await press("Ho", () => noAnswer)).error).toBeInstanceOf(OutcomeUnknownError);
  server.isOutOfReach = false;
  await press("Ho", () => void write("Ho"));
  expect(openDialogs).toEqual([]);
});

test("what can't leave the phone is sent again without a question", async () => {
  const { press, server } = open();
  loseNetwork();
  server.isOutOfReach = true;
  for (const _ of ["first", "second"]) expect(await press("Hi", () => noAnswer)).toEqual({ error: noAnswer });
  phone.change({ network });
  expect(openDialogs).toEqual([]);
});

test.each<[string, Parameters<typeof open>[0], string, string]>([
  ["nobody can tell", { outcomeCheck: noOutcomeCheck }, "Hi", "may have worked"],
  ["it costs something and may be done late", { duplicateRisk: "cost" }, "Hi", "may have worked"],
  ["it reaches many people and may be done late", { duplicateRisk: "people" }, "Hi", "may have worked"],
  ["the record held already what was sent", { outcomeCheck: alreadyHeld }, "Hi", "may have worked"],
  ["something else was done", {}, "Ho", "try worked"],
])("the person is asked first when %s", async (_, options, text, title) => {
  const onFound = jest.fn();
  const { press, write } = open({ ...options, onFound });
  await press("Hi", () => noAnswer);
  const isDone = title === "try worked";
  if (isDone) write("Hi");
  const again = press(text, mayNotSend);
  await new Promise(process.nextTick);
  expect(openDialogs).toMatchObject([{ label: expect.stringContaining(title) }]);
  pressDialogButton("Not Now");
  expect((await again).error).toBeInstanceOf(ResendDeclinedError);
  expect(onFound).toHaveBeenCalledTimes(isDone ? 1 : 0);
  if (!isDone) return;
  // What the person has been told of is no question any more.
  expect(await press("Hey", () => void write("Hey"))).toEqual({});
});

test("a question that the next alert closes counts as answered with no", async () => {
  const { press } = open({ outcomeCheck: noOutcomeCheck });
  await press("Hi", () => noAnswer);
  const again = press("Hi", mayNotSend);
  await new Promise(process.nextTick);
  alert("You have been signed out");
  expect((await again).error).toBeInstanceOf(ResendDeclinedError);
  pressDialogButton("OK");
});

test.each(["cost", "people"] as const)(
  "what isn't there minutes later wasn't done: %s",
  async (duplicateRisk) => {
    const { press, write } = open({ duplicateRisk });
    await press("Hi", () => noAnswer);
    jest.spyOn(Date, "now").mockReturnValue(Date.now() + 180_000);
    expect(await press("Hi", () => void write("Hi"))).toEqual({ error: undefined });
    expect(openDialogs).toEqual([]);
  },
);

/*
 * Lets tests steer a backend over HTTP. A POST to "/control" names a control and carries its
 * input. The handler looks up the name in `controls` and passes on the backend of the request's
 * URL, along with the map of all backends, which the controls that add or remove a backend change
 * directly.
 */
import type { FastifyInstance } from "fastify";
import { type DemoAccount, demoAccounts, getDemoUserId } from "../areas/accounts/demoAccounts.ts";
import { signIn } from "../areas/accounts/rules.ts";
import { type Backend, createBackend, type Tables } from "../backend/backend.ts";
import type { Events } from "../backend/events.ts";
import { rejectRequest } from "../backend/rejections.ts";
import type { Table } from "../backend/table.ts";

export type RecordReference = { table: keyof Tables; id: number | string };
type ControlContext = { backend: Backend; backends: Map<string, Backend> };
type AnyTable = Table<{ id: number | string }, never>;

/**
 * The maximum number of backends. Beyond it, the oldest test backend is removed. Each backend takes about 35
 * MB of memory, and only a few tests remove theirs.
 */
const maxBackends = 50;

/**
 * Only the database's own properties count as tables, so an inherited name such as "constructor"
 * is rejected. The cast gives all tables one common type, so the callers can use any of them by a
 * name known only at runtime.
 */
const requireTable = ({ backend: { db } }: ControlContext, name: keyof Tables): AnyTable =>
  Object.hasOwn(db, name) ? (db[name] as unknown as AnyTable) : rejectRequest(`There is no table "${name}"`);

/**
 * Functions that control a backend during tests. Tests call them through `control.ts`, so add new functions
 * there as well.
 */
export const controls = {
  createBackend({ backends }: ControlContext, { name }: { name: string }) {
    if (!/^[\w-]+$/.test(name))
      rejectRequest(`"${name}" can't be the name of a backend, as it couldn't be part of a URL`);
    if (backends.has(name)) rejectRequest(`The backend "${name}" already exists`);
    backends.set(name, createBackend(name));
    // A map keeps its keys in the order of insertion, and the first one is skipped here, so the
    // backend that was added first always stays. Adding a 51st backend therefore removes the
    // second key, which brings the map back to 50.
    const [, oldest] = backends.keys();
    if (backends.size > maxBackends && oldest !== undefined) backends.delete(oldest);
  },
  removeBackend({ backend, backends }: ControlContext) {
    backends.delete(backend.name);
  },
  signIn({ backend }: ControlContext, { account }: { account: DemoAccount }) {
    if (!Object.hasOwn(demoAccounts, account)) rejectRequest(`There is no demo account "${account}"`);
    // This calls the imported `signIn`, not the control itself, as a method's name isn't in scope
    // in its own body.
    const { accessToken, user } = signIn(backend.db, backend.db.users.getOrThrow(getDemoUserId(account)));
    return { authToken: accessToken, userId: user.id };
  },
  moveClock({ backend }: ControlContext, { seconds }: { seconds: number }) {
    // Text such as "60" is rejected too, as `Number.isFinite` doesn't convert its argument.
    if (!Number.isFinite(seconds)) rejectRequest("The clock moves by a number of seconds");
    backend.moveClock(seconds);
  },
  rejectNext: ({ backend }: ControlContext, { call, text }: { call: string; text: string }) =>
    backend.rejectNext(call, text),
  listRequests: ({ backend }: ControlContext) => backend.requests,
  setAccessFlag({ backend: { db } }: ControlContext, { token, isOn }: { token: string; isOn: boolean }) {
    const flag =
      db.accessFlags.findBy("token", token)[0] ?? rejectRequest(`There is no access flag "${token}"`);
    db.accessFlags.update(flag.id, { isOn });
  },
  readRecord: (context: ControlContext, { table, id }: RecordReference) =>
    requireTable(context, table).getOrThrow(id),
  changeRecord(context: ControlContext, { table, id, changes }: RecordReference & { changes: object }) {
    requireTable(context, table).update(id, changes);
  },
  pushEvent(context: ControlContext, { event, table, id }: RecordReference & { event: keyof Events }) {
    // The cast isn't checked at runtime: the caller has to name the table whose records belong to
    // the event.
    context.backend.publish(event, requireTable(context, table).getOrThrow(id) as Events[typeof event]);
  },
};

export const serveControls = async (app: FastifyInstance) => {
  app.post<{ Body: { control?: string; input?: unknown } }>("/control", async ({ body, backend }) => {
    const name = body?.control ?? "";
    // A request without a body has the name "" and is rejected here, so `body.input` can be read
    // below.
    if (!Object.hasOwn(controls, name)) rejectRequest(`There is no control "${name}"`);
    const control = controls[name as keyof typeof controls] as (
      context: ControlContext,
      input: unknown,
    ) => unknown;
    // Controls have to return their result synchronously, as a promise inside the answer wouldn't
    // be awaited. Those that return nothing answer null, because JSON would leave out an undefined
    // value.
    return { answer: control({ backend, backends: app.backends }, body.input ?? {}) ?? null };
  });
};

import type { FastifyInstance } from "fastify";
import { type DemoAccount, demoAccounts, demoUserId } from "../areas/accounts/demoAccounts.ts";
import { signIn } from "../areas/accounts/rules.ts";
import type { Events } from "../world/events.ts";
import { refuse } from "../world/refusals.ts";
import type { Table } from "../world/table.ts";
import { createWorld, type Tables, type World } from "../world/world.ts";

export type RecordReference = { table: keyof Tables; id: number | string };
type Call = { world: World; worlds: Map<string, World> };
type AnyTable = Table<{ id: number | string }, never>;

/** Each holds some 35 MB, and few tests clean up after themselves. */
const mostWorlds = 50;

const tableOf = ({ world: { db } }: Call, name: keyof Tables): AnyTable =>
  Object.hasOwn(db, name) ? (db[name] as unknown as AnyTable) : refuse(`There is no table "${name}"`);

/** What tests can do to a world from outside. `control.ts` calls them; a new one is a function here and one there. */
export const controls = {
  createWorld({ worlds }: Call, { name }: { name: string }) {
    if (!/^[\w-]+$/.test(name)) refuse(`"${name}" can't be the name of a world: it is part of an address`);
    if (worlds.has(name)) refuse(`The world "${name}" exists already`);
    worlds.set(name, createWorld(name));
    const [, oldest] = worlds.keys();
    if (worlds.size > mostWorlds && oldest !== undefined) worlds.delete(oldest);
  },
  removeWorld({ world, worlds }: Call) {
    worlds.delete(world.name);
  },
  signIn({ world }: Call, { account }: { account: DemoAccount }) {
    if (!Object.hasOwn(demoAccounts, account)) refuse(`There is no demo account "${account}"`);
    const { accessToken, user } = signIn(world.db, world.db.users.need(demoUserId(account)));
    return { authToken: accessToken, userId: user.id };
  },
  moveClock({ world }: Call, { seconds }: { seconds: number }) {
    if (!Number.isFinite(seconds)) refuse("The clock moves by a number of seconds");
    world.moveClock(seconds);
  },
  refuseNext: ({ world }: Call, { call, text }: { call: string; text: string }) =>
    world.refuseNext(call, text),
  listRequests: ({ world }: Call) => world.requests,
  setAccessFlag({ world: { db } }: Call, { token, isOn }: { token: string; isOn: boolean }) {
    const flag = db.accessFlags.by("token", token)[0] ?? refuse(`There is no access flag "${token}"`);
    db.accessFlags.update(flag.id, { isOn });
  },
  readRecord: (call: Call, { table, id }: RecordReference) => tableOf(call, table).need(id),
  changeRecord(call: Call, { table, id, changes }: RecordReference & { changes: object }) {
    tableOf(call, table).update(id, changes);
  },
  pushEvent(call: Call, { event, table, id }: RecordReference & { event: keyof Events }) {
    call.world.publish(event, tableOf(call, table).need(id) as Events[typeof event]);
  },
};

export const serveControls = async (app: FastifyInstance) => {
  app.post<{ Body: { control?: string; input?: unknown } }>("/control", async ({ body, world }) => {
    const name = body?.control ?? "";
    if (!Object.hasOwn(controls, name)) refuse(`There is no control "${name}"`);
    const control = controls[name as keyof typeof controls] as (call: Call, input: unknown) => unknown;
    return { answer: control({ world, worlds: app.worlds }, body.input ?? {}) ?? null };
  });
};

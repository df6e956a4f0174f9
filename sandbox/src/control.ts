/**
 * Functions that tests use to create and control backends in a running sandbox. They need nothing but
 * `fetch`.
 */
import type { DemoAccount } from "./areas/accounts/demoAccounts.ts";
import type { Tables } from "./backend/backend.ts";
import type { Events } from "./backend/events.ts";
import type { Table } from "./backend/table.ts";
import type { controls, RecordReference } from "./server/controls.ts";

type Controls = typeof controls;
type InputOf<Name extends keyof Controls> = Parameters<Controls[Name]>[1];
type ResultOf<Name extends keyof Controls> = ReturnType<Controls[Name]>;
type RowOf<Name extends keyof Tables> = Tables[Name] extends Table<infer Row, never> ? Row : never;

const callControl = async <Name extends keyof Controls>(
  apiUrl: string,
  control: Name,
  input?: InputOf<Name>,
): Promise<ResultOf<Name>> => {
  const response = await fetch(`${apiUrl}/control`, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ control, input }),
  });
  const { answer, message } = (await response.json()) as { answer: ResultOf<Name>; message?: string };
  if (!response.ok) throw new Error(message);
  return answer;
};

export const connectToBackend = (apiUrl: string) => {
  return {
    /** The app's `API_URL` setting for this backend */
    apiUrl,
    signIn: (account: DemoAccount) => callControl(apiUrl, "signIn", { account }),
    moveClock: (seconds: number) => callControl(apiUrl, "moveClock", { seconds }),
    /**
     * Makes the next request for `field` fail with the error message `text`. `field` is a top-level GraphQL
     * field, such as "reviewGym", or a REST endpoint, such as "POST /register".
     */
    rejectNext: (field: string, text: string) => callControl(apiUrl, "rejectNext", { call: field, text }),
    listRequests: () => callControl(apiUrl, "listRequests"),
    setAccessFlag: (token: string, isOn: boolean) => callControl(apiUrl, "setAccessFlag", { token, isOn }),
    readRecord: <Name extends keyof Tables>(table: Name, id: number | string) =>
      callControl(apiUrl, "readRecord", { table, id }) as unknown as Promise<RowOf<Name>>,
    changeRecord: <Name extends keyof Tables>(
      table: Name,
      id: number | string,
      changes: Partial<RowOf<Name>>,
    ) => callControl(apiUrl, "changeRecord", { table, id, changes }),
    /** Sends an event about a record to its subscribers, as if the record had just changed. */
    pushEvent: (event: keyof Events, record: RecordReference) =>
      callControl(apiUrl, "pushEvent", { event, ...record }),
    remove: () => callControl(apiUrl, "removeBackend"),
  };
};

export type BackendControl = ReturnType<typeof connectToBackend>;

/** Creates a backend with new seed data. Its URL begins with the URL of the sandbox. */
export const createBackend = async (
  sandboxUrl: string,
  name: string = crypto.randomUUID(),
): Promise<BackendControl> => {
  await callControl(sandboxUrl, "createBackend", { name });
  return connectToBackend(`${sandboxUrl}/worlds/${name}`);
};

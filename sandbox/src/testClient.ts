/** A client for tests, which sends requests to the sandbox like the app. */
import { setTimeout } from "node:timers/promises";
import WebSocket from "ws";
import { connectToBackend } from "./control.ts";

type Variables = Record<string, unknown>;
type GraphqlResponse<Data> = { data: Data | null; errors?: { message: string }[] };
type SocketMessage = { type: string; payload?: GraphqlResponse<unknown> & { message?: string } };

let subscriptionCount = 0;

export const createClient = (apiUrl: string, authToken: string | null = null) => ({
  /** Returns the data of the response, or throws the message of its first error. */
  async execute<Data = Record<string, never>>(query: string, variables: Variables = {}): Promise<Data> {
    const response = await fetch(`${apiUrl}/graphql`, {
      method: "POST",
      headers: { "content-type": "application/json", authorization: `Bearer ${authToken}` },
      body: JSON.stringify({ query, variables }),
    });
    const { data, errors } = (await response.json()) as GraphqlResponse<Data>;
    if (errors?.[0]) throw new Error(errors[0].message);
    return data as Data;
  },

  /**
   * Subscribes to fields, as in `subscribe("newNotification { id }")`. `events` contains the events that
   * `next()` hasn't returned yet.
   */
  async subscribe<Data = Record<string, never>>(fields: string, variables: Variables = {}, parameters = "") {
    const socket = new WebSocket(`${apiUrl.replace("http", "ws")}/graphql`, "graphql-ws");
    const events: Data[] = [];
    const pendingReads: (() => void)[] = [];
    const send = (message: object) => socket.send(JSON.stringify(message));
    const name = `listen${++subscriptionCount}`;

    await new Promise((resolve, reject) => {
      socket.on("open", () => send({ type: "connection_init", payload: { authToken } }));
      socket.on("error", reject);
      socket.on("message", (data) => {
        const { type, payload } = JSON.parse(String(data)) as SocketMessage;
        if (type === "connection_ack") resolve(undefined);
        if (type !== "data" && type !== "error") return;
        events.push((payload?.data ?? payload) as Data);
        for (const resolveRead of pendingReads.splice(0)) resolveRead();
      });
    });
    send({
      id: "1",
      type: "start",
      payload: { query: `subscription ${name}${parameters} { ${fields} }`, variables },
    });
    // The protocol doesn't confirm subscriptions. So this waits until the sandbox has recorded the request.
    const isSubscribed = async () =>
      (await connectToBackend(apiUrl).listRequests()).some((request) => request.name === name);
    while (events.length === 0 && !(await isSubscribed())) await setTimeout(5);

    return {
      events,
      /** Returns the next event, and waits for it if necessary. */
      async next(): Promise<Data> {
        while (events.length === 0) await new Promise<void>((resolve) => pendingReads.push(resolve));
        return events.shift() as Data;
      },
      close: () => socket.close(),
    };
  },
});

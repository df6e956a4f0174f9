import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import { createBackend as createPlainBackend } from "../backend/backend.ts";
import { createBackend } from "../control.ts";
import { startSandbox } from "../index.ts";
import { createClient } from "../testClient.ts";
import { schemaText } from "./graphql.ts";
import { listUnimplementedFields } from "./schema.ts";

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
before(async () => {
  sandbox = await startSandbox();
});
after(() => sandbox.close());

const privacyOfMember = "{ user(input: { id: 2 }) { isPrivate } }";

test("a privacy change reaches only signed-in users of the same backend, and leaves none of the member's venues and check-ins public", async () => {
  const backend = await createBackend(sandbox.url);
  const member = createClient(backend.apiUrl, (await backend.signIn("member")).authToken);
  const manager = createClient(backend.apiUrl, (await backend.signIn("manager")).authToken);
  const fields = "userPrivacyUpdated { id isPrivate email }";
  const otherBackend = await createBackend(sandbox.url);
  const stranger = createClient(otherBackend.apiUrl, (await otherBackend.signIn("manager")).authToken);
  const [ownSubscription, managerSubscription, guestSubscription, otherBackendSubscription] =
    await Promise.all([
      member.subscribe(fields),
      manager.subscribe(fields),
      createClient(backend.apiUrl).subscribe(fields),
      stranger.subscribe(fields),
    ]);

  await member.execute("mutation { markAccountAsPrivate { id } }");

  const user = { id: 2, isPrivate: true };
  assert.deepEqual(await ownSubscription.next(), {
    userPrivacyUpdated: { ...user, email: "maya.brooks.2@example.com" },
  });
  assert.deepEqual(await managerSubscription.next(), { userPrivacyUpdated: { ...user, email: null } });
  assert.deepEqual([guestSubscription.events, otherBackendSubscription.events], [[], []]);
  assert.deepEqual(await createClient(sandbox.url).execute(privacyOfMember), {
    user: { isPrivate: false },
  });
  const countVenues = async ({ execute }: typeof member) =>
    (
      await execute<{ user: { favoriteGyms: object[] } }>(
        "{ user(input: { id: 2 }) { favoriteGyms { id } } }",
      )
    ).user.favoriteGyms.length;
  assert.equal(await countVenues(createClient(backend.apiUrl)), 0);
  assert.ok((await countVenues(member)) > 0);
  const { checkinsFeed } = await member.execute<{ checkinsFeed: { checkins: { privacy: string }[] } }>(
    "{ checkinsFeed(input: { isMine: true }) { checkins { privacy } } }",
  );
  assert.ok(checkinsFeed.checkins.every(({ privacy }) => privacy !== "EVERYONE"));
  for (const { close } of [ownSubscription, managerSubscription, guestSubscription, otherBackendSubscription])
    close();
});

test("invalid requests get a clear error and don't stop the sandbox", async () => {
  const createBody = (text: string) => JSON.stringify({ query: text });
  const friendsOfFriends = `${"{ friends ".repeat(200)}{ id }${"}".repeat(200)}`;
  const cases = [
    { body: createBody("{ __typename }"), token: "stranger", status: 401, text: /access token is not valid/ },
    { body: '{ "query": ', status: 400, text: /not valid JSON/ },
    { body: createBody(`{ a }${" ".repeat(21 * 1024 * 1024)}`), status: 413, text: /too large/ },
    { body: createBody('{ user(input: { id: "two" }) { id } }'), status: 400, text: /Int cannot represent/ },
    { body: createBody("{ nothing }"), status: 400, text: /Cannot query field/ },
    {
      body: createBody(`{ user(input: { id: 2 }) ${friendsOfFriends} }`),
      status: 400,
      text: /exceeds the query depth/,
    },
    { body: createBody(`{ ${"__typename ".repeat(10_000)} }`), status: 400, text: /more than 2000 fields/ },
    { body: createBody("{}"), status: 400, text: /isn't a GraphQL document/ },
    {
      body: createBody("subscription { classAdded { id } }"),
      status: 400,
      text: /have to use the WebSocket/,
    },
    { body: createBody("{ classesFeed(input: { first: -1 }) { total } }"), status: 200, text: /negative/ },
    { body: createBody("mutation { markAccountAsPublic { id } }"), status: 200, text: /sign in first/ },
    { body: createBody("{ __typename }"), path: "/worlds/nowhere", status: 404, text: /no backend/ },
  ];
  for (const { body, token = "null", path = "", status, text } of cases) {
    const response = await fetch(`${sandbox.url}${path}/graphql`, {
      method: "POST",
      headers: { "content-type": "application/json", authorization: `Bearer ${token}` },
      body,
    });
    assert.equal(response.status, status, String(text));
    assert.match(
      ((await response.json()) as { errors: { message: string }[] }).errors[0]?.message ?? "",
      text,
    );
  }
  assert.deepEqual(await createClient(sandbox.url).execute("{ __typename }"), { __typename: "Query" });
});

test("a test can control its own backend", async () => {
  const backend = await createBackend(sandbox.url);
  const { authToken, userId } = await backend.signIn("member");
  const { execute } = createClient(backend.apiUrl, authToken);

  await backend.rejectNext("user", "Not today");
  await assert.rejects(
    execute("query Mine($id: Int) { user(input: { id: $id }) { id } }", { id: userId }),
    /^Error: Not today$/,
  );
  assert.deepEqual(await execute(privacyOfMember), { user: { isPrivate: false } });
  const [request] = await backend.listRequests();
  assert.deepEqual(request && { ...request, headers: Object.keys(request.headers) }, {
    name: "Mine",
    fields: ["user"],
    variables: { id: userId },
    viewerId: userId,
    headers: ["authorization"],
  });

  await backend.setAccessFlag("VENMO_KILLER", false);
  const { accessFlags } = await execute<{ accessFlags: { token: string }[] }>(
    "{ accessFlags(input: {}) { token } }",
  );
  assert.ok(!accessFlags.some(({ token }) => token === "VENMO_KILLER"));

  await assert.rejects(backend.moveClock(Number.NaN), /number of seconds/);
  await backend.changeRecord("users", userId, { isPrivate: true });
  assert.equal((await backend.readRecord("users", userId)).isPrivate, true);
});

test("every field of the schema is implemented", () => {
  const openFields = listUnimplementedFields(schemaText, createPlainBackend("test"));
  if (openFields.length > 0) assert.fail(openFields.join(" "));
});

import { phone } from "@quorvale/device/src/simulator/phone";
import { AppClient, graphql, isNotFound, networkOnly, SessionEndedError } from ".";

const nameQuery = graphql(`
  query Test_name($input: UserInput!) {
    user(input: $input) { __typename id firstname }
  }
`);
const nearbyQuery = graphql(`
  query Test_nearby($input: ClassesFeedInput!) {
    classesFeed(input: $input) { classes { __typename id } total }
  }
`);
const feedQuery = graphql(`
  query Test_feed($input: FeedFeedInput!) { feedFeed(input: $input) { total } }
`);
const rescheduleMutation = graphql(`
  mutation Test_reschedule($input: UpdateClassInput!) { updateClass(input: $input) { id } }
`);
const unsetFieldsQuery = graphql(`
  query Test_nothingSet($input: UserInput!) {
    user(input: $input) {
      __typename
      id
      friends { id }
      instructor {
        __typename
        id
        classSettings { id noRefundWindowHours }
        directMessageSettings { id includeEveryone includeFollowers }
      }
      remainingBuddyPassCount
    }
  }
`);
const photoMutation = graphql(`
  mutation Test_photo($input: UploadCheckinPhotoInput!) {
    uploadCheckinPhoto(input: $input) { id }
  }
`);
const classSubscription = graphql(`subscription Test_class { classOver { id } }`);
const renameMutation = graphql(`
  mutation Test_rename($input: UpdateUserNameInput!) {
    updateUserName(input: $input) { __typename id firstname }
  }
`);
const privacySubscription = graphql(`subscription Test_privacy { userPrivacyUpdated { id } }`);
const nameSubscription = graphql(`
  subscription Test_newName { userPrivacyUpdated { __typename id firstname } }
`);

const fetchMock = jest.spyOn(globalThis, "fetch");
const onUnauthorized = jest.fn();

const createClient = (authToken: string | null = null) =>
  new AppClient({
    authToken,
    baseUrl: "http://sandbox.test",
    clientAwareness: { name: "test", version: "1" },
    headers: {},
    onUnauthorized,
  });

beforeEach(() => {
  fetchMock.mockReset();
  onUnauthorized.mockReset();
  jest.useFakeTimers();
});

const respondWithError = (message: string) => async () =>
  Response.json({ data: { user: null }, errors: [{ message }] });

test.each([
  [
    "a connection error",
    () => Promise.reject(new TypeError("Certification path not found")),
    "Certification path not found",
    true,
  ],
  ["a rejection", respondWithError("The database is busy"), "GraphQL error: The database is busy", true],
  ['a "not found" error', respondWithError("User not found"), "GraphQL error: User not found", false],
])(
  "after %s, a query returns the error and, if still valid, cached data",
  async (_, respond, message, keepsData) => {
    fetchMock.mockImplementation(respond);
    const client = createClient();
    const data = { user: { __typename: "User" as const, firstname: "Maya", id: 2 } };
    client.writeQuery({ data, query: nameQuery, variables: { input: { id: 2 } } });
    const sendQuery = (id: number) =>
      client.query({ fetchPolicy: "network-only", query: nameQuery, variables: { input: { id } } });
    const cached = await sendQuery(2);
    expect(cached.data?.user).toEqual(keepsData ? data.user : null);
    expect(cached.error?.message).toBe(message);
    expect(isNotFound(cached.error)).toBe(!keepsData);
    const unknown = await sendQuery(3);
    expect(unknown.data?.user).toBeFalsy();
    expect(unknown.error?.message).toBe(message);
  },
);

test("retries a query once if it failed and returned cached data", async () => {
  const client = createClient();
  const queryOptions = { query: nameQuery, variables: { input: { id: 2 } } };
  client.writeQuery({ ...queryOptions, data: { user: { __typename: "User", firstname: "Old", id: 2 } } });
  fetchMock.mockRejectedValue(new TypeError("Failed to fetch"));
  for (const name of ["Old", "New"]) {
    await client.query({ ...queryOptions, fetchPolicy: "network-only" });
    if (name === "New") fetchMock.mockResolvedValueOnce(createUserResponse("user", 2, name));
    await jest.advanceTimersByTimeAsync(60_000);
    expect(client.readQuery(queryOptions)?.user?.firstname).toBe(name);
  }
  expect(fetchMock).toHaveBeenCalledTimes(4);
});

test("a query in flight fails with its own error when the session ends", async () => {
  fetchMock.mockReturnValue(new Promise(() => {}));
  const client = createClient("token");
  const pendingQuery = client.query({ query: nameQuery, variables: { input: { id: 5 } } });
  client.stop();
  expect((await pendingQuery).error).toBeInstanceOf(SessionEndedError);
});

const createUserResponse = (field: string, id: number, firstname: string) =>
  Response.json({ data: { [field]: { __typename: "User", firstname, id } } });

const rename = async (client: AppClient, id: number, firstname: string) => {
  fetchMock.mockResolvedValueOnce(createUserResponse("updateUserName", id, firstname));
  await client.mutate({ mutation: renameMutation, variables: { input: { firstname, lastname: "Reed" } } });
};

test.each([
  ["is fetched again if a mutation has changed its record in the meantime", 7, 2],
  ["is accepted if a mutation has changed another record", 8, 1],
])("a response %s", async (_, changedId, requestCount) => {
  const client = createClient();
  const delayedResponse = Promise.withResolvers<Response>();
  fetchMock.mockReturnValueOnce(delayedResponse.promise);
  const pendingQuery = client.query({ ...networkOnly, query: nameQuery, variables: { input: { id: 7 } } });
  await rename(client, changedId, "New");
  fetchMock.mockResolvedValueOnce(createUserResponse("user", 7, "New"));
  delayedResponse.resolve(createUserResponse("user", 7, "Old"));
  expect((await pendingQuery).data?.user?.firstname).toBe(requestCount === 2 ? "New" : "Old");
  expect(fetchMock).toHaveBeenCalledTimes(requestCount + 1);
});

test("a repeated query is repeated again after a mutation, but not after an event", async () => {
  globalThis.WebSocket = TestSocket as unknown as typeof WebSocket;
  const client = createClient();
  client.subscribe({ query: nameSubscription }).subscribe();
  const socket = TestSocket.all.at(-1);
  socket?.accept();
  const sendEvent = (firstname: string) =>
    socket?.sendEvent({ userPrivacyUpdated: { __typename: "User", firstname, id: 12 } });
  const holdResponse = (firstname: string) => {
    const { promise, resolve } = Promise.withResolvers<Response>();
    fetchMock.mockReturnValueOnce(promise);
    return async () => {
      resolve(createUserResponse("user", 12, firstname));
      await jest.advanceTimersByTimeAsync(0);
    };
  };
  const deliverFirst = holdResponse("Old");
  const pendingQuery = client.query({ ...networkOnly, query: nameQuery, variables: { input: { id: 12 } } });
  sendEvent("Told");
  const deliverSecond = holdResponse("Told");
  await deliverFirst();
  await rename(client, 12, "Own");
  const deliverThird = holdResponse("Own");
  await deliverSecond();
  sendEvent("Newest");
  await deliverThird();
  expect((await pendingQuery).data?.user?.firstname).toBe("Own");
  expect(fetchMock).toHaveBeenCalledTimes(4);
  client.stop();
});

test("shows the result of a mutation on a screen that is refetching, without another request", async () => {
  const client = createClient();
  const shown: unknown[] = [];
  const screen = client.watchQuery({ query: nameQuery, variables: { input: { id: 13 } } });
  fetchMock.mockResolvedValueOnce(createUserResponse("user", 13, "Old"));
  screen.subscribe(({ data }) => shown.push(data?.user?.firstname));
  await jest.advanceTimersByTimeAsync(0);
  fetchMock.mockReturnValueOnce(new Promise(() => {}));
  void screen.refetch();
  await rename(client, 13, "New");
  await jest.advanceTimersByTimeAsync(0);
  expect(shown.at(-1)).toBe("New");
  expect(screen.getCurrentResult().loading).toBe(true);
  expect(fetchMock).toHaveBeenCalledTimes(3);
});

test("equal queries share a request, and get the newer response to a query that was sent after a mutation", async () => {
  const client = createClient();
  const sendQuery = () => client.query({ ...networkOnly, query: nameQuery, variables: { input: { id: 9 } } });
  fetchMock.mockReturnValueOnce(new Promise(() => {}));
  const earlierQueries = [sendQuery(), sendQuery()];
  await rename(client, 10, "Ann");
  fetchMock.mockResolvedValueOnce(createUserResponse("user", 9, "New"));
  const results = await Promise.all([...earlierQueries, sendQuery()]);
  expect(results.map(({ data }) => data?.user?.firstname)).toEqual(["New", "New", "New"]);
  expect(fetchMock).toHaveBeenCalledTimes(3);
});

test("replaces null by empty lists and default values, unless the response has an error", async () => {
  const instructor = { __typename: "Instructor", classSettings: null, directMessageSettings: null, id: 14 };
  const user = { __typename: "User", friends: null, id: 14, instructor, remainingBuddyPassCount: null };
  const sendQuery = async (errors?: object[]) => {
    fetchMock.mockResolvedValueOnce(Response.json({ data: { user }, errors }));
    const variables = { input: { id: 14 } };
    const { data } = await createClient().query({ ...networkOnly, query: unsetFieldsQuery, variables });
    return data?.user;
  };
  expect(await sendQuery([{ message: "The database is busy" }])).toEqual(user);
  expect(await sendQuery()).toMatchObject({
    friends: [],
    instructor: {
      classSettings: { noRefundWindowHours: null },
      directMessageSettings: { includeEveryone: false, includeFollowers: false },
    },
    remainingBuddyPassCount: 0,
  });
});

test("removes the distance filter if there is no position, and finds the cached list offline", async () => {
  const client = createClient();
  const sendQuery = async (lat: number | null) => {
    const input = { lat, long: lat, withinDistance: 50 };
    const { data } = await client.query({
      fetchPolicy: "network-only",
      query: nearbyQuery,
      variables: { input },
    });
    const { variables } = JSON.parse(String(fetchMock.mock.lastCall?.[1]?.body));
    return [variables.input.withinDistance, data?.classesFeed?.total];
  };
  const classesFeed = { classes: [{ __typename: "Class", id: 1 }], total: 1 };
  fetchMock.mockImplementation(async () => Response.json({ data: { classesFeed } }));
  expect([await sendQuery(38.9), await sendQuery(null)]).toEqual([
    [50, 1],
    [undefined, 1],
  ]);
  fetchMock.mockRejectedValue(new TypeError("Failed to fetch"));
  expect(await sendQuery(null)).toEqual([undefined, 1]);
});

test("sends the current time as the `startTime` of the feed, but never changes that of a class", async () => {
  fetchMock.mockImplementation(async () => Response.json({ data: { feedFeed: null, updateClass: null } }));
  const client = createClient();
  await client.query({ query: feedQuery, variables: { input: { startTime: null } } });
  const input = {
    description: "",
    equipmentNeeded: "",
    hasLimitedCapacity: false,
    id: 1,
    name: "Flow",
    skillLevel: "BEGINNER",
    startTime: 100,
  } as const;
  await client.mutate({ mutation: rescheduleMutation, variables: { input } });
  const sentTimes = fetchMock.mock.calls.map(
    ([, request]) => JSON.parse(String(request?.body)).variables.input.startTime,
  );
  expect(sentTimes).toEqual([Math.floor(Date.now() / 1000), 100]);
});

test("a request without a response times out, and one with a photo much later", async () => {
  fetchMock.mockReturnValue(new Promise(() => {}));
  const client = createClient();
  const ended: string[] = [];
  const send = async (name: string, photo: string | null) => {
    const { error } = await client.mutate({
      mutation: photoMutation,
      variables: { input: { id: 1, photo } },
    });
    ended.push(`${name}: ${error?.message}`);
  };
  void send("photo", "/9j/4AAQ");
  void send("plain", null);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ended).toEqual(["plain: Network request failed"]);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(ended).toHaveLength(2);
});

test("reports a rejected token, but not for a guest", async () => {
  fetchMock.mockImplementation(async () => Response.json({ data: null }, { status: 401 }));
  const sendQuery = (authToken: string | null) =>
    createClient(authToken).query({ query: nameQuery, variables: { input: { id: 4 } } });
  await sendQuery(null);
  expect(onUnauthorized).not.toHaveBeenCalled();
  await sendQuery("old");
  expect(onUnauthorized).toHaveBeenCalledTimes(1);
});

/**
 * A fake WebSocket. The client calls `send` and `close`. The test calls the other methods to act as the
 * server.
 */
class TestSocket {
  static all: TestSocket[] = [];
  isOpen = true;
  onclose: (() => void) | null = null;
  onmessage: ((event: { data: string }) => void) | null = null;
  onopen: (() => void) | null = null;
  readonly sent: { id?: string; type: string; payload: { authToken?: string; operationName?: string } }[] =
    [];

  constructor() {
    TestSocket.all.push(this);
  }
  close() {
    this.isOpen = false;
  }
  send(text: string) {
    this.sent.push(JSON.parse(text));
  }
  accept() {
    this.onopen?.();
    this.onmessage?.({ data: '{"type":"connection_ack"}' });
  }
  disconnect() {
    this.isOpen = false;
    this.onclose?.();
  }
  /** Sends an event to the latest subscription. */
  sendEvent(data: object) {
    this.respond("data", this.sent.at(-1)?.id, { data });
  }
  respond(type: "complete" | "data" | "error", id?: string, payload?: object) {
    this.onmessage?.({ data: JSON.stringify({ id, type, payload }) });
  }
}

const setOnline = (isConnected: boolean) =>
  phone.change({ network: { ...phone.state.network, isConnected } });

const turnNetworkOffAndOn = () => {
  setOnline(false);
  setOnline(true);
};

test("reconnects one WebSocket with all subscriptions, and refetches the active queries", async () => {
  globalThis.WebSocket = TestSocket as unknown as typeof WebSocket;
  fetchMock.mockImplementation(async () =>
    Response.json({ data: { user: { __typename: "User", firstname: "Maya", id: 5 } } }),
  );
  const client = createClient("token");
  client.watchQuery({ query: nameQuery, variables: { input: { id: 5 } } }).subscribe({});
  client.subscribe({ query: classSubscription }).subscribe();
  const getOpenSockets = () => TestSocket.all.filter(({ isOpen }) => isOpen);
  const acceptOnlySocket = async () => {
    const [socket, ...others] = getOpenSockets();
    expect(others).toEqual([]);
    socket?.accept();
    await jest.advanceTimersByTimeAsync(1000);
    return socket;
  };

  const first = await acceptOnlySocket();
  expect(first?.sent[0]?.payload.authToken).toBe("token");
  expect(fetchMock).toHaveBeenCalledTimes(1);

  // Makes the random reconnect delay five seconds long.
  jest.spyOn(Math, "random").mockReturnValue(0.5);
  first?.disconnect();
  const second = client.subscribe({ query: privacySubscription }).subscribe();
  await jest.advanceTimersByTimeAsync(4900);
  expect(getOpenSockets()).toEqual([]);
  await jest.advanceTimersByTimeAsync(200);
  getOpenSockets()[0]?.disconnect();
  await jest.advanceTimersByTimeAsync(4000);
  const restored = await acceptOnlySocket();
  expect(restored?.sent.map(({ payload, type }) => payload.operationName ?? type)).toEqual([
    "connection_init",
    "Test_class",
    "Test_privacy",
  ]);
  expect(fetchMock).toHaveBeenCalledTimes(2);

  second.unsubscribe();
  expect(restored?.sent.at(-1)?.type).toBe("stop");
  turnNetworkOffAndOn();
  // The refetch is still in flight when the session ends.
  fetchMock.mockReturnValue(new Promise(() => {}));
  expect((await acceptOnlySocket())?.sent).toHaveLength(2);
  expect(fetchMock).toHaveBeenCalledTimes(3);

  client.stop();
  turnNetworkOffAndOn();
  await jest.advanceTimersByTimeAsync(600_000);
  expect(getOpenSockets()).toEqual([]);
});

test("closes a replaced WebSocket once it has connected, as Android can't close it earlier", async () => {
  TestSocket.all = [];
  globalThis.WebSocket = TestSocket as unknown as typeof WebSocket;
  const client = createClient();
  client.subscribe({ query: classSubscription }).subscribe();
  turnNetworkOffAndOn();
  const [replaced = new TestSocket()] = TestSocket.all;
  replaced.isOpen = true;
  replaced.accept();
  expect(replaced).toMatchObject({ isOpen: false, sent: [] });
  client.stop();
});

test("refetches the active queries even if the network was lost before the WebSocket first connected", async () => {
  globalThis.WebSocket = TestSocket as unknown as typeof WebSocket;
  fetchMock.mockRejectedValue(new TypeError("Failed to fetch"));
  const client = createClient();
  client.watchQuery({ query: nameQuery, variables: { input: { id: 6 } } }).subscribe({});
  client.subscribe({ query: classSubscription }).subscribe();
  setOnline(false);
  for (let attempt = 0; attempt < 6; attempt += 1) {
    TestSocket.all.at(-1)?.disconnect();
    await jest.advanceTimersByTimeAsync(20_000);
  }
  setOnline(true);
  // The phone may report that the network is back a moment before connections succeed.
  TestSocket.all.at(-1)?.disconnect();
  await jest.advanceTimersByTimeAsync(1000);
  expect(fetchMock).toHaveBeenCalledTimes(1);
  TestSocket.all.at(-1)?.accept();
  await jest.advanceTimersByTimeAsync(1000);
  expect(fetchMock).toHaveBeenCalledTimes(2);
  client.stop();
});

test("after a reconnect, queries don't wait for the response to an earlier request", async () => {
  globalThis.WebSocket = TestSocket as unknown as typeof WebSocket;
  fetchMock.mockReturnValueOnce(new Promise(() => {}));
  const client = createClient();
  const shown: (string | null | undefined)[] = [];
  client
    .watchQuery({ query: nameQuery, variables: { input: { id: 11 } } })
    .subscribe(({ data }) => shown.push(data?.user?.firstname));
  client.subscribe({ query: classSubscription }).subscribe();
  turnNetworkOffAndOn();
  fetchMock.mockResolvedValueOnce(createUserResponse("user", 11, "New"));
  TestSocket.all.at(-1)?.accept();
  await jest.advanceTimersByTimeAsync(1000);
  expect(shown.at(-1)).toBe("New");
  client.stop();
});

/** Opens a screen with two queries. Only the first one has a subscription that keeps it current. */
const openScreen = () => {
  globalThis.WebSocket = TestSocket as unknown as typeof WebSocket;
  const client = createClient();
  const requestedIds: number[] = [];
  fetchMock.mockImplementation(async (_, request) => {
    const { id } = JSON.parse(String(request?.body)).variables.input;
    requestedIds.push(id);
    return createUserResponse("user", id, "Maya");
  });
  const [subscribedQuery] = [21, 22].map((id) => {
    const query = client.watchQuery({ query: nameQuery, variables: { input: { id } } });
    query.subscribe({});
    return query;
  });
  const subscribe = () =>
    client
      .subscribe({ context: { catchUp: () => subscribedQuery?.refetch() }, query: classSubscription })
      .subscribe();
  subscribe();
  return {
    accept: () => TestSocket.all.at(-1)?.accept(),
    client,
    subscribe,
    /** Lets the given time pass. Returns the ids that were requested since the last call. */
    takeRequestedIds: async (milliseconds: number) => {
      await jest.advanceTimersByTimeAsync(milliseconds);
      return requestedIds.splice(0);
    },
  };
};

test("refetches only the queries whose subscriptions have started late", async () => {
  const { accept, client, subscribe, takeRequestedIds } = openScreen();
  expect(await takeRequestedIds(100)).toEqual([21, 22]);
  accept();
  expect(await takeRequestedIds(5000)).toEqual([21]);
  subscribe();
  expect(await takeRequestedIds(5000)).toEqual([]);
  client.stop();
});

test("refetches everything once after the return to the foreground, newest queries first, without waiting long for the socket", async () => {
  const { accept, client, takeRequestedIds } = openScreen();
  accept();
  await takeRequestedIds(1000);
  client.reconnectAndRefetch();
  setOnline(false);
  expect(await takeRequestedIds(300)).toEqual([]);
  accept();
  expect(await takeRequestedIds(1000)).toEqual([22, 21]);
  // The socket may reconnect before the phone reports that the network or the app is back.
  const socketsTotal = TestSocket.all.length;
  setOnline(true);
  client.reconnectAndRefetch();
  expect(await takeRequestedIds(5000)).toEqual([]);
  expect(TestSocket.all).toHaveLength(socketsTotal);

  client.reconnectAndRefetch();
  expect(await takeRequestedIds(2100)).toEqual([22, 21]);
  accept();
  expect(await takeRequestedIds(5000)).toEqual([21]);
  client.stop();
});

test("reconnects less and less often to a server that keeps crashing, until it has run for a minute", async () => {
  jest.spyOn(Math, "random").mockReturnValue(0.5);
  const { accept, client, takeRequestedIds } = openScreen();
  const delays: number[] = [];
  for (const uptime of [0, 5000, 5000, 5000, 5000, 61_000]) {
    accept();
    await takeRequestedIds(uptime);
    const socketsTotal = TestSocket.all.length;
    const start = Date.now();
    TestSocket.all.at(-1)?.disconnect();
    while (TestSocket.all.length === socketsTotal) await jest.advanceTimersByTimeAsync(1000);
    delays.push((Date.now() - start) / 1000);
  }
  expect(delays).toEqual([5, 10, 20, 30, 30, 5]);
  client.stop();
});

test("retries rejected and ended subscriptions together, and refetches once what they have missed", async () => {
  jest.spyOn(Math, "random").mockReturnValue(0.5);
  globalThis.WebSocket = TestSocket as unknown as typeof WebSocket;
  const client = createClient();
  const catchUp = jest.fn();
  const events: unknown[] = [];
  const [closed] = [classSubscription, classSubscription, classSubscription, privacySubscription].map(
    (query) =>
      client
        .subscribe<object>({ context: { catchUp }, fetchPolicy: "no-cache", query })
        .subscribe(({ data }) => events.push(data)),
  );
  const connect = () => {
    TestSocket.all.at(-1)?.accept();
    return TestSocket.all.at(-1) ?? new TestSocket();
  };
  const socket = connect();
  const rejectSubscriptions = (...ids: string[]) => {
    for (const id of ids) socket.respond("error", id);
  };
  /**
   * Returns the ids of the subscriptions that start within the given time, followed by the number of
   * `catchUp` calls.
   */
  const listStarts = async (seconds: number, { sent } = socket) => {
    const sentBefore = sent.length;
    catchUp.mockClear();
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    return [...sent.slice(sentBefore).map(({ id }) => id), catchUp.mock.calls.length];
  };

  rejectSubscriptions("1", "2", "3");
  socket.respond("complete", "3");
  closed?.unsubscribe();
  expect(await listStarts(4)).toEqual([0]);
  expect(await listStarts(2)).toEqual(["5", "6", 1]);
  for (const id of ["3", "4", "5"]) socket.respond("data", id, { data: { id } });
  expect(events).toEqual([{ id: "4" }, { id: "5" }]);

  // The server rejects both subscriptions again, so the next retry comes later.
  rejectSubscriptions("5", "6");
  expect(await listStarts(9)).toEqual([0]);
  expect(await listStarts(2)).toEqual(["7", "8", 1]);
  rejectSubscriptions("7", "8");
  expect(await listStarts(19)).toEqual([0]);
  expect(await listStarts(2)).toEqual(["9", "10", 1]);
  // Subscription 4 is rejected for the first time, so the retry comes sooner. It includes the other two
  // subscriptions.
  rejectSubscriptions("9", "10", "4");
  expect(await listStarts(6)).toEqual(["11", "12", "13", 1]);
  // After a minute without rejections, the delays are short again.
  await listStarts(61);
  rejectSubscriptions("11");
  expect(await listStarts(6)).toEqual(["14", 1]);

  rejectSubscriptions("12", "13");
  socket.disconnect();
  await listStarts(11);
  const next = connect();
  expect(next.sent.map(({ id }) => id)).toEqual([undefined, "15", "16", "17"]);
  expect(await listStarts(600, next)).toEqual([0]);
  client.stop();
});

test("a throttled subscription delivers the first and the last event, and none that undoes a mutation", async () => {
  globalThis.WebSocket = TestSocket as unknown as typeof WebSocket;
  const client = createClient();
  const names: unknown[] = [];
  const queryOptions = { query: nameQuery, variables: { input: { id: 31 } } };
  client.writeQuery({ ...queryOptions, data: { user: { __typename: "User", firstname: "Old", id: 31 } } });
  client
    .watchQuery({ ...queryOptions, fetchPolicy: "cache-only" })
    .subscribe(({ data }) => names.push(data?.user?.firstname));
  client.subscribe({ context: { throttleInterval: 1000 }, query: nameSubscription }).subscribe();
  const socket = TestSocket.all.at(-1);
  socket?.accept();
  const sendEvent = (...firstnames: string[]) => {
    for (const firstname of firstnames) {
      socket?.sendEvent({ userPrivacyUpdated: { __typename: "User", firstname, id: 31 } });
    }
  };
  const listNames = async (milliseconds: number) => {
    await jest.advanceTimersByTimeAsync(milliseconds);
    return names.splice(0);
  };
  await listNames(0);
  sendEvent("A", "B", "C");
  expect(await listNames(900)).toEqual(["A"]);
  expect(await listNames(200)).toEqual(["C"]);
  sendEvent("D");
  await rename(client, 31, "Own");
  expect((await listNames(5000)).at(-1)).toBe("Own");
  client.stop();
});

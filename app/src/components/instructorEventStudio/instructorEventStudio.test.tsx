import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { captureSession } from "@quorvale/device/src/broadcastCamera/ingest";
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { getSceneImageUrl } from "@quorvale/device/src/pictures/scenes";
import { phone } from "@quorvale/device/src/simulator/phone";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { flushPromises, renderWithStore } from "@quorvale/native-components/src/testing";
import * as platform from "@quorvale/native-components/src/utilities/platform";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Animated, AppState, type AppStateStatus, Text } from "react-native";
import { BehaviorSubject, first, map, NEVER, Subject, throwError } from "rxjs";
import { InstructorEventStudio } from ".";
import { getJoinedUsers } from "./InstructorEventStudio.utils";
import { StreamIngest } from "./streamIngest";
import { getResolution } from "./streamIngest/StreamIngest.utils";

jest.mock("@quorvale/device/src/pictures/scenes", () => {
  const scenes = jest.requireActual("@quorvale/device/src/pictures/scenes");
  return { ...scenes, getSceneImageUrl: jest.fn(scenes.getSceneImageUrl) };
});

const STREAM_KEY = "live-381";

const studioClass = {
  __typename: "Class",
  id: 1,
  isLiveNow: true,
  liveStreamCurrentViewers: [],
  liveStreamEndTime: null,
  liveStreamStartTime: 1_800_000_000,
  liveStreamWaiters: [],
  muxLiveStreamStatus: "ACTIVE",
  muxLiveStreamStatusLastUpdated: 1_800_000_000,
  streamKey: STREAM_KEY,
};

const upcomingClass = { ...studioClass, isLiveNow: false, liveStreamStartTime: null, streamKey: null };

let lastUserId = 0;

/**
 * Opens the broadcast screen as a new user. The app remembers the unconfirmed requests of a user, which could
 * affect the next test.
 */
const openStudio = async (classInstance: object) => {
  const sentOperations: string[] = [];
  /** The class in the server's responses. Undefined while the server doesn't respond. */
  const responses = new BehaviorSubject<object | null | undefined>(classInstance);
  const endResponse = new Subject<ApolloLink.Result>();
  const networkError = new TypeError("Network request failed");
  const link = new ApolloLink(({ operationName = "" }) => {
    sentOperations.push(operationName);
    if (operationName === "InstructorEventStudio_endLiveStream") return endResponse;
    if (endResponse.hasError) return throwError(() => networkError);
    if (operationName !== "InstructorEventStudio_class") return NEVER;
    return responses.pipe(
      first((response) => response !== undefined),
      map((response) => ({ data: { class: response } })),
    );
  });
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    defaultOptions: { mutate: { errorPolicy: "all" }, watchQuery: { errorPolicy: "all" } },
    link,
  });
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef();
  const store = await renderWithStore(
    <ApolloProvider client={client}>
      <NavigationContainer
        initialState={{
          index: 2,
          routes: [{ name: "Schedule" }, { name: "Page" }, { name: "Studio", params: { id: 1 } }],
        }}
        ref={navigation}
      >
        <Stack.Navigator screenOptions={{ animation: "none", headerShown: false }}>
          <Stack.Screen name="Schedule">{() => null}</Stack.Screen>
          <Stack.Screen name="Page">{() => <Text>The class</Text>}</Stack.Screen>
          <Stack.Screen name="Studio" options={{ animation: "default" }}>
            {(props) => (
              <InstructorEventStudio {...(props as unknown as ScreenProps<"InstructorEventStudio">)} />
            )}
          </Stack.Screen>
          <Stack.Screen name="InstructorLiveStreamCompleted">{() => <Text>Completed</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  );
  lastUserId += 1;
  await act(() =>
    store.dispatch(reduxStore.user.actions.setAuthToken({ token: "token", userId: lastUserId })),
  );
  // Wait until the camera's code has loaded and the camera has started.
  for (let round = 0; round < 10; round += 1) await flushPromises();
  return {
    /** Makes the app refetch the class, and responds with `next`. */
    respond: async (next: object | null) => {
      responses.next(next);
      await act(() => client.refetchQueries({ include: ["InstructorEventStudio_class"] }));
      await flushPromises();
    },
    holdResponses: () => responses.next(undefined),
    /** Simulates a lost connection. The request that ends the stream fails, and so do all later requests. */
    dropEndResponse: async () => {
      await act(async () => endResponse.error(networkError));
      await flushPromises();
    },
    pressBack: () => act(() => navigation.goBack()),
    sentOperations,
  };
};

const listCalls = (service: string) =>
  phone.calls.filter((call) => call.service === service).map(({ name }) => name);

const countStarts = () =>
  phone.calls.filter(({ input }) => JSON.stringify(input)?.includes('"stream_ingest_start_stream"')).length;

const emitAppState = (state: AppStateStatus) =>
  act(() => {
    AppState.currentState = state;
    for (const [type, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (type === "change") listener(state);
    }
  });

beforeEach(() => {
  phone.reset();
  phone.state.orientation = "LANDSCAPE-RIGHT";
  openDialogs.length = 0;
  AppState.currentState = "active";
});

test("a failed reconnection can be retried, and no report contains the stream key", async () => {
  const { respond } = await openStudio(studioClass);
  expect(listCalls("broadcastCamera")).toEqual(["startStream"]);
  expect(countStarts()).toBe(1);
  phone.setCallError(
    "broadcastCamera.startStream",
    `No answer from rtmp://ingest.test:5222/app/${STREAM_KEY}`,
  );
  await act(async () => phone.change({ isStreamingServerReachable: false }));
  await fireEvent.press(await screen.findByText("Retry"));
  await flushPromises();
  expect(screen.getByText("No answer from rtmp://ingest.test:5222/app/…")).toBeTruthy();
  expect(screen.getByText("End Live")).toBeTruthy();
  // The server reports that it receives no video. The app then restarts the stream once by itself.
  await respond({
    ...studioClass,
    muxLiveStreamStatus: "IDLE",
    muxLiveStreamStatusLastUpdated: studioClass.muxLiveStreamStatusLastUpdated + 60,
  });
  expect(screen.getByText("Stream Error. Please attempt reconnection.")).toBeTruthy();
  phone.setCallError("broadcastCamera.startStream", null);
  phone.state.isStreamingServerReachable = true;
  await fireEvent.press(screen.getByText("Retry"));
  await flushPromises();
  expect(screen.queryByText("Retry")).toBeNull();
  const reports = JSON.stringify(phone.calls);
  expect(reports).toContain("No answer from rtmp://ingest.test:5222/app/…");
  expect(reports).not.toContain(STREAM_KEY);
});

test.each([-600, 600])(
  "an idle stream restarts only once, even if the phone's clock is wrong by %p seconds",
  async (clockOffset) => {
    const { begin } = captureSession;
    // Start the stream with a delay, as on a real phone. The screen renders in the meantime.
    const camera = jest.spyOn(captureSession, "begin").mockImplementation((publisher) => {
      const { start } = publisher;
      publisher.start = async (...url) => {
        await new Promise((resolve) => setTimeout(resolve, 5));
        return start(...url);
      };
      begin(publisher);
    });
    const now = Math.floor(Date.now() / 1000) - clockOffset;
    const { respond } = await openStudio({ ...studioClass, muxLiveStreamStatusLastUpdated: now - 60 });
    await respond({ ...studioClass, muxLiveStreamStatus: "IDLE", muxLiveStreamStatusLastUpdated: now });
    for (let round = 0; round < 50; round += 1) await flushPromises();
    camera.mockRestore();
    expect(listCalls("broadcastCamera")).toEqual(["startStream", "stopStream", "startStream"]);
  },
);

test.each([
  ["before it breaks", ["network", "end", "end"]],
  ["after it has broken", ["end", "network", "end"]],
] as const)("a stream restarts once if the phone reports another network %s", async (_, events) => {
  await openStudio(studioClass);
  const triggers = {
    end: () => {
      phone.change({ isStreamingServerReachable: false });
      phone.state.isStreamingServerReachable = true;
    },
    network: () => phone.change({ network: { ...phone.state.network, type: "cellular" } }),
  };
  for (const event of events) {
    await act(async () => triggers[event]());
    await flushPromises();
  }
  expect(listCalls("broadcastCamera")).toEqual(["startStream", "startStream"]);
});

describe("when the app returns from the background on an iPhone", () => {
  /**
   * Advances the clock without running any timers, because an iPhone pauses the timers of an app in the
   * background.
   */
  const advanceClock = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);
  const leaveApp = () => emitAppState("background");
  const returnToApp = async () => {
    await emitAppState("active");
    await flushPromises();
  };
  let iPhone: jest.ReplaceProperty<boolean>;

  beforeEach(() => {
    iPhone = jest.replaceProperty(platform, "isIos", true);
    jest.useFakeTimers({ advanceTimers: true });
  });

  afterEach(() => {
    iPhone.restore();
    jest.useRealTimers();
  });

  test('the stream restarts by itself after a short absence, but after ten minutes only with "Retry"', async () => {
    const { respond, holdResponses } = await openStudio(studioClass);
    await act(() => jest.advanceTimersByTimeAsync(15 * 60_000));
    await leaveApp();
    advanceClock(9);
    await returnToApp();
    const calls = ["startStream", "stopStream", "startStream"];
    expect(listCalls("broadcastCamera")).toEqual(calls);
    advanceClock(11);
    // Some phones only report that the app was in the background when the user returns.
    await leaveApp();
    await returnToApp();
    await leaveApp();
    holdResponses();
    await returnToApp();
    // "Retry" is hidden until the server responds, because the class may have ended in the meantime.
    expect(screen.queryByText("Retry")).toBeNull();
    await act(async () => phone.change({ network: { ...phone.state.network, type: "cellular" } }));
    await respond({
      ...studioClass,
      muxLiveStreamStatus: "IDLE",
      muxLiveStreamStatusLastUpdated: studioClass.muxLiveStreamStatusLastUpdated + 60,
    });
    expect(listCalls("broadcastCamera")).toEqual([...calls, "stopStream"]);
    expect(screen.getByText("Stream Error. Please attempt reconnection.")).toBeTruthy();
    expect(screen.getByText("End Live")).toBeTruthy();
    await fireEvent.press(screen.getByText("Retry"));
    await flushPromises();
    expect(listCalls("broadcastCamera")).toEqual([...calls, "stopStream", "startStream"]);
  });

  test("the studio can be left without an error while the class is being refetched", async () => {
    const { holdResponses, pressBack } = await openStudio(upcomingClass);
    holdResponses();
    await leaveApp();
    await returnToApp();
    await pressBack();
    await flushPromises();
    expect(screen.getByText("The class")).toBeTruthy();
  });

  test.each([
    ["before a long absence doesn't start the stream", 0],
    ["after a long absence starts the stream", 1],
  ])("GO LIVE %s", async (_, startCount) => {
    const { respond } = await openStudio(upcomingClass);
    const goLive = async () => {
      await fireEvent.press(screen.getByLabelText("GO LIVE"));
      pressDialogButton("Go Live");
    };
    if (startCount === 0) await goLive();
    await leaveApp();
    advanceClock(11);
    await returnToApp();
    if (startCount === 1) await goLive();
    await respond(studioClass);
    expect(listCalls("broadcastCamera")).toHaveLength(startCount);
  });
});

test("a crashed preview can be reopened, which also restarts the stream", async () => {
  // Keep React from logging the error that the error boundary catches.
  jest.spyOn(console, "error").mockImplementation(() => {});
  await openStudio(studioClass);
  const getSceneUrlMock = jest.mocked(getSceneImageUrl);
  const url = getSceneUrlMock.mock.results[0]?.value;
  getSceneUrlMock.mockImplementation(() => {
    throw new Error("No camera");
  });
  await fireEvent.press(screen.getByLabelText("Flip camera"));
  await flushPromises();
  getSceneUrlMock.mockReturnValue(url);
  await fireEvent.press(screen.getByText("Reopen Preview"));
  await flushPromises();
  expect(listCalls("broadcastCamera")).toEqual(["startStream", "stopStream", "startStream"]);
  expect(screen.queryByText("Reopen Preview")).toBeNull();
  expect(screen.getByLabelText("End Live")).toBeTruthy();
});

test.each([
  ["while the previous one is still closing", ["previous", "new"]],
  ["in place of the previous one", ["new"]],
])("a studio that opens %s goes live, and stays live until it closes", async (_, studiosAtOpening) => {
  const renderStudios = (names: string[]) => (
    <>
      {names.map((name) => (
        <StreamIngest isLiveNow key={name} streamActive streamUrl={`rtmp://${name}.test/key`} />
      ))}
    </>
  );
  const { rerender, unmount } = await render(renderStudios(["previous"]));
  for (const names of [["previous"], studiosAtOpening, ["new"]]) {
    await rerender(renderStudios(names));
    for (let round = 0; round < 10; round += 1) await flushPromises();
  }
  const calls = ["startStream", "stopStream", "startStream"];
  expect(listCalls("broadcastCamera")).toEqual(calls);
  await unmount();
  expect(listCalls("broadcastCamera")).toEqual([...calls, "stopStream"]);
});

test("a response without the class doesn't stop the stream, and the end of the class opens its summary", async () => {
  const { respond, dropEndResponse } = await openStudio(studioClass);
  await respond(null);
  await respond(studioClass);
  expect(listCalls("broadcastCamera")).toEqual(["startStream"]);
  await fireEvent.press(screen.getByLabelText("End Live"));
  pressDialogButton("End Live");
  await respond({ ...studioClass, isLiveNow: false, liveStreamEndTime: 1_800_003_600 });
  expect(listCalls("broadcastCamera")).toEqual(["startStream", "stopStream"]);
  expect(screen.getByText("Completed")).toBeTruthy();
  // No alert reports the failed request, because the stream has already ended.
  await dropEndResponse();
  expect(openDialogs).toEqual([]);
});

test.each([
  ["is live", studioClass],
  ["is about to go live", upcomingClass],
])("leaving the studio has to be confirmed while the class %s", async (_, classInstance) => {
  const { pressBack } = await openStudio(classInstance);
  if (classInstance === upcomingClass) {
    await fireEvent.press(screen.getByLabelText("GO LIVE"));
    pressDialogButton("Go Live");
    await flushPromises();
  }
  const getPicture = () => screen.queryByLabelText("Picture of the back camera");
  await pressBack();
  pressDialogButton("Cancel");
  expect(getPicture()).toBeTruthy();
  await pressBack();
  pressDialogButton("Leave");
  await flushPromises();
  expect(getPicture()).toBeNull();
});

test("the studio closes when the app goes to the background, but not for a permission prompt", async () => {
  phone.state.permissions = { camera: "ask" };
  await openStudio(upcomingClass);
  await emitAppState("background");
  expect(screen.getByText("GO")).toBeTruthy();
  pressDialogButton("Allow");
  await flushPromises();
  await emitAppState("active");
  expect(screen.getByText("GO")).toBeTruthy();
  await emitAppState("background");
  expect(screen.queryByText("GO")).toBeNull();
});

test("a studio that closed in the background doesn't broadcast again, and its alert closes no other screen", async () => {
  const { pressBack } = await openStudio(studioClass);
  await pressBack();
  // Android finishes no animation in the background.
  const animation = jest
    .spyOn(Animated, "timing")
    .mockReturnValue({ reset: () => {}, start: () => {}, stop: () => {} });
  await emitAppState("background");
  await emitAppState("active");
  animation.mockRestore();
  await flushPromises();
  expect(listCalls("broadcastCamera")).toEqual(["startStream", "stopStream"]);
  await act(() => pressDialogButton("Leave"));
  expect(screen.getByText("The class")).toBeTruthy();
});

test.each([
  ["without a camera", { permissions: { camera: "blocked" } }, "Your camera is not ready", "camera and mic"],
  ["without storage", { permissions: { storage: "blocked" } }, "Your camera is not ready", "and files in"],
  ["with all permissions", {}, "Go Live Now?", ""],
] as const)("%s, GO LIVE shows %p", async (_, phoneState, title, expectedText) => {
  Object.assign(phone.state, phoneState);
  const { sentOperations } = await openStudio(upcomingClass);
  await fireEvent.press(screen.getByLabelText("GO LIVE"));
  expect(openDialogs.map(({ label }) => label)).toEqual([title]);
  expect(JSON.stringify(openDialogs[0]?.content)).toContain(expectedText);
  if (title === "Go Live Now?") pressDialogButton("Go Live");
  await flushPromises();
  expect(sentOperations.includes("InstructorEventStudio_createLiveStream")).toBe(title === "Go Live Now?");
});

test("viewers are listed in the order in which they joined", () => {
  const createViewers = (ids: number[]) =>
    ids.map((id) => ({ firstname: "Anna", id, lastname: "Lee", photo: null }));
  const createClass = (ids: number[]) => ({
    liveStreamCurrentViewers: createViewers(ids),
    liveStreamStartTime: null,
  });
  const joinedUsers = getJoinedUsers(createClass([1, 3]), getJoinedUsers(createClass([2, 1]), []));
  expect(joinedUsers.map(({ elapsedSeconds, id }) => [id, elapsedSeconds])).toEqual([
    [2, 0],
    [1, 0],
    [3, 0],
  ]);
});

test("the stream uses the supported picture size that is closest to the requested one", () => {
  expect(getResolution(["1280x720", "1920x1080"], 2_000_000)).toEqual([1920, 1080]);
});

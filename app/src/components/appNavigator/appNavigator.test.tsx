import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { passLinkToApp } from "@quorvale/device/src/linkService/openedLinks";
import { phone } from "@quorvale/device/src/simulator/phone";
import { registerPendingWork } from "@quorvale/native-components/src/hooks/usePendingWork";
import { type Mode, reduxStore } from "@quorvale/native-components/src/reduxStore";
import type { RouteName } from "@quorvale/native-components/src/routes";
import {
  generateBack,
  generateDangerousGoToRoute,
  generateGoToRoute,
  generateReturnWithParams,
  type Navigation,
  navigateAfterSignIn,
  navigationRef,
} from "@quorvale/native-components/src/utilities/navigation";
import { CommonActions, StackActions } from "@react-navigation/native";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { NEVER } from "rxjs";
import { AppNavigator } from ".";

/** Replaces all screens with empty ones, because these tests only cover the navigation. */
jest.mock("./screens", () => ({ screens: new Proxy({}, { get: () => () => null }) }));

beforeEach(() => {
  jest.useFakeTimers();
});

/** A client that never gets a response. The main screens use it to query the signed-in user. */
const client = new ApolloClient({ cache: new InMemoryCache(), link: new ApolloLink(() => NEVER) });

const flushTimers = () => act(() => jest.advanceTimersByTimeAsync(500));

const startApp = async (user?: { id: number; isInstructor?: boolean }) => {
  const store = configureStore({ reducer: { user: reduxStore.user.reducer } });
  const { setAuthToken, switchToInstructorMode } = reduxStore.user.actions;
  if (user) store.dispatch(setAuthToken({ token: "token", userId: user.id }));
  if (user?.isInstructor) store.dispatch(switchToInstructorMode());
  await render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <AppNavigator />
      </ApolloProvider>
    </Provider>,
  );
  await flushTimers();
  phone.reset();
  openDialogs.length = 0;
  return store;
};

const getNavigation = (): Navigation => {
  if (!navigationRef.current) throw new Error("The navigator isn't ready yet");
  return navigationRef.current;
};

type StackRoutes = [name: RouteName, params?: object][];

const setStack = (routes: StackRoutes) =>
  act(() =>
    navigationRef.resetRoot({
      index: routes.length - 1,
      routes: routes.map(([name, params]) => ({ name, params })),
    }),
  );

const getRoutes = () => navigationRef.getRootState()?.routes ?? [];

/** Returns the name and the parameters of each open screen, without undefined parameters. */
const getStack = () =>
  getRoutes().map(({ name, params }) => [name, JSON.parse(JSON.stringify(params ?? {}))]);

const getTopKey = () => navigationRef.getCurrentRoute()?.key;

test.each([
  [{ id: 1, isInstructor: true }, "InstructorDashboard"],
  [{ id: 1 }, "Explore"],
  [undefined, "Explore"],
])("for the user %j, the app starts on %s", async (user, name) => {
  await startApp(user);
  expect(getStack()).toEqual([[name, {}]]);
});

test("the navigator of a new window stays registered when the old window closes", async () => {
  await startApp();
  const { unmount } = screen;
  // React Navigation reports the second navigator as a mistake.
  jest.spyOn(console, "error").mockImplementationOnce(() => undefined);
  await startApp();
  await unmount();
  expect(getStack()).toEqual([["Explore", {}]]);
});

const formStack: StackRoutes = [
  ["Explore"],
  ["CreateClassSchedule", { capacity: 5 }],
  ["CreateClassScheduleLive"],
];

test.each<[string, StackRoutes, [RouteName, object], StackRoutes, boolean]>([
  [
    "returning from a picker adds the selection to the form's parameters",
    formStack,
    ["CreateClassSchedule", { format: "IN_PERSON" }],
    [
      ["Explore", {}],
      ["CreateClassSchedule", { capacity: 5, format: "IN_PERSON" }],
    ],
    true,
  ],
  [
    "returning to a conversation keeps its screen, and so the text that was typed there",
    [
      ["DirectMessage", { userId: "7" }],
      ["UserProfile", { userId: 7 }],
    ],
    ["DirectMessage", { userId: 7 }],
    [["DirectMessage", { userId: 7 }]],
    true,
  ],
  [
    "a conversation with another user opens as a new screen",
    [["Explore"], ["DirectMessage", { userId: 7 }], ["UserProfile", { userId: 7 }]],
    ["DirectMessage", { userId: 8 }],
    [
      ["Explore", {}],
      ["DirectMessage", { userId: 8 }],
    ],
    false,
  ],
  [
    "a screen that isn't open yet opens on top",
    [["Explore"]],
    ["EventProfile", { id: 5 }],
    [
      ["Explore", {}],
      ["EventProfile", { id: 5 }],
    ],
    false,
  ],
])("%s", async (_, before, [name, params], after, isSameScreen) => {
  await startApp();
  await setStack(before);
  const openRoute = getRoutes().find((route) => route.name === name);
  await act(() => getNavigation().dispatch(CommonActions.navigate(name, params)));
  expect(getStack()).toEqual(after);
  expect(getTopKey() === openRoute?.key).toBe(isSameScreen);
});

test.each<[string, StackRoutes]>([
  ["above other screens", [["Explore"], ["DirectMessage", { userId: 7 }]]],
  ["as the only screen", []],
])("a picker that a link has opened %s is replaced by its form", async (_, routesBelow) => {
  await startApp({ id: 1 });
  await setStack([...routesBelow, ["CreateClassScheduleLive"]]);
  const keys = getRoutes().map(({ key }) => key);
  const params = { format: "IN_PERSON" };
  await act(() =>
    generateReturnWithParams({ navigation: getNavigation(), params, routeName: "CreateClassSchedule" })(),
  );
  expect(getRoutes().at(-1)).toMatchObject({ name: "CreateClassSchedule", params });
  expect(
    getRoutes()
      .slice(0, -1)
      .map(({ key }) => key),
  ).toEqual(keys.slice(0, -1));
});

test("the back button closes screens, or opens the fallback if only one screen is open", async () => {
  await startApp();
  const pressButton = (options: object) =>
    act(() => generateBack({ navigation: getNavigation(), ...options })());
  await setStack([["Explore"], ["Events"], ["EventProfile"], ["ClassViewers"]]);
  await pressButton({ times: 2 });
  expect(getStack()).toEqual([
    ["Explore", {}],
    ["Events", {}],
  ]);
  await pressButton({ times: 3 });
  await pressButton({});
  expect(getStack()).toEqual([["Explore", {}]]);
  await pressButton({ backupParams: { id: 5 }, backupRouteName: "EventProfile" });
  expect(getStack()).toEqual([["EventProfile", { id: 5 }]]);
});

test("a venue's page doesn't open on top of itself, but another venue's does", async () => {
  await startApp();
  await setStack([["VenueProfile", { gymId: "5" }]]);
  const pressButton = (gymId: number) =>
    act(() => getNavigation().dispatch(StackActions.push("VenueProfile", { gymId })));
  await pressButton(5);
  expect(getStack()).toHaveLength(1);
  await pressButton(6);
  expect(getStack()).toHaveLength(2);
});

test("going to a screen does nothing if it is already open with the same parameters", async () => {
  await startApp();
  await setStack([["EventProfile", { id: 5 }]]);
  const goToEvent = (params?: { id: number }, route = navigationRef.getCurrentRoute()) =>
    act(() => generateGoToRoute({ navigation: getNavigation(), params, route, routeName: "EventProfile" })());
  await goToEvent({ id: 5 });
  expect(getStack()).toHaveLength(1);
  await goToEvent({ id: 6 });
  await goToEvent();
  expect(getStack().slice(1)).toEqual([
    ["EventProfile", { id: 6 }],
    ["EventProfile", {}],
  ]);
});

test("pressing a button twice opens its screen only once", async () => {
  await startApp();
  const source = getTopKey();
  const pressButton = () =>
    act(() => getNavigation().dispatch({ ...StackActions.push("EventProfile", { id: 5 }), source }));
  await pressButton();
  await pressButton();
  expect(getStack()).toHaveLength(2);
});

test("each change of the stack sends one screen event, without private parameters", async () => {
  await startApp();
  const getScreenEvents = () =>
    phone.calls.filter(({ service }) => service === "analytics").map(({ input }) => input);
  expect(getScreenEvents()).toEqual([]);
  await act(() =>
    generateDangerousGoToRoute({
      params: { originalRouteName: "Explore", originalParams: "{}" },
      routeName: "NewLogin",
    })(),
  );
  await act(() =>
    getNavigation().dispatch(CommonActions.setParams({ mode: "VERIFY_CODE", phoneNumber: "5550100" })),
  );
  await flushTimers();
  expect(getScreenEvents()).toEqual([
    { name: "NewLogin", properties: { originalRouteName: "Explore" } },
    { name: "NewLogin", properties: { mode: "VERIFY_CODE", originalRouteName: "Explore" } },
  ]);
});

test("an approved instructor switches to instructor mode on opening an instructor screen", async () => {
  const store = await startApp({ id: 7 });
  const { fetchUserSuccess, switchToConsumerMode } = reduxStore.user.actions;
  const getTrackedEvents = () => phone.calls.filter(({ name }) => name === "track").map(({ input }) => input);
  const storeInstructor = (isApproved: boolean) =>
    act(() =>
      store.dispatch(fetchUserSuccess({ id: 7, instructor: { id: 7, isApproved, isReadyForReview: false } })),
    );
  await setStack([["InstructorSchedule"]]);
  await storeInstructor(false);
  expect(getTrackedEvents()).toEqual([]);
  await storeInstructor(true);
  await setStack([["InstructorSchedule"], ["InstructorClasses"]]);
  expect(getTrackedEvents()).toEqual([{ event: "switch_to_instructor_mode" }]);

  // An instructor who switches to member mode stays in it until they open an instructor screen.
  await setStack([["InstructorDashboard"], ["InstructorSettings"]]);
  await act(() => store.dispatch(switchToConsumerMode()));
  await setStack([["Notifications"]]);
  expect(store.getState().user.appMode).toBe("CONSUMER");
  await setStack([["InstructorDashboard"]]);
  expect(store.getState().user.appMode).toBe("INSTRUCTOR");
});

const createLink = (route: string, payload?: string) => ({
  params: { "+clicked_branch_link": true, payload, route },
});

test("a link's filters are converted to the right types, and replace those of the open page", async () => {
  await startApp({ id: 1 });
  await setStack([["Explore"], ["Events", { distance: 5, isFavorite: true }]]);
  await act(() =>
    passLinkToApp(createLink("events", '{"activityId":"3","format":"venue","isTimeOn":"false"}')),
  );
  expect(getStack()).toEqual([
    ["Explore", {}],
    ["Events", { activityId: 3, format: "venue", isTimeOn: false }],
  ]);
});

test.each([
  ["a link with an error", { ...createLink("event-profile", '{"classId":42}'), error: "offline" }],
  ["a link of another service", { params: { payload: '{"classId":42}', route: "event-profile" } }],
  ["a link to an unknown route", createLink("toString")],
  ["a link whose payload isn't a record", createLink("event-profile", "[42]")],
  ["a link whose payload isn't JSON", createLink("event-profile", "classId=42")],
])("ignores %s", async (_, link) => {
  await startApp({ id: 1 });
  await act(() => passLinkToApp(link));
  expect(getStack()).toEqual([["Explore", {}]]);
});

test("a link that a guest has opened is followed once, after signing in", async () => {
  const store = await startApp();
  const signIn = (originalRouteName?: string, appMode?: Mode) =>
    act(() =>
      navigateAfterSignIn({
        appMode,
        clearDeepLink: () => store.dispatch(reduxStore.user.actions.clearDeepLink()),
        deepLink: store.getState().user.deepLink,
        navigation: getNavigation(),
        originalParams: "no JSON",
        originalRouteName,
      }),
    );
  await act(() => passLinkToApp(createLink("event-profile", '{"classId":42}')));
  expect(getStack()).toEqual([["Explore", {}]]);
  await signIn("Settings");
  expect(getStack()).toEqual([["Settings", {}]]);
  await signIn("NoSuchRoute");
  expect(getStack()).toEqual([
    ["Explore", {}],
    ["EventProfile", { id: 42 }],
  ]);
  const [explore] = getRoutes();
  await signIn();
  expect(getStack()).toEqual([["Explore", {}]]);
  // The Explore screen stays open, because a new one would load all its lists again.
  expect(getRoutes()[0]?.key).toBe(explore?.key);
  // An instructor signs in again after the server has ended their session.
  await signIn("Explore", "INSTRUCTOR");
  expect(getStack()).toEqual([["InstructorDashboard", {}]]);
});

test("a screen that needs an account asks a guest to log in once, and lets them go back", async () => {
  await startApp();
  await setStack([["MySchedule"]]);
  await flushTimers();
  await act(() => pressDialogButton("OK"));
  await flushTimers();
  const login = ["NewLogin", { originalParams: "{}", originalRouteName: "MySchedule" }];
  expect(getStack()).toEqual([["MySchedule", {}], login]);

  await act(() => generateBack({ navigation: getNavigation() })());
  await flushTimers();
  expect(openDialogs).toEqual([]);
  await fireEvent.press(screen.getByText("Login or sign up"));
  expect(getStack()).toEqual([["MySchedule", {}], login]);
  await act(() => generateBack({ navigation: getNavigation() })());
  await fireEvent.press(screen.getByRole("button", { name: "Back" }));
  expect(getStack()).toEqual([["Explore", {}]]);
});

test.each([
  [{ classId: "381", type: "class_starting" }, "EventProfile", { id: 381 }],
  [{ classId: "381", type: "class_review" }, "InstructorLiveStreamCompleted", { classId: 381 }],
  [{ senderId: "7", type: "friend_request_sent" }, "UserProfile", { userId: 7 }],
  [{ recipientId: "8", type: "friend_request_accepted" }, "UserProfile", { userId: 8 }],
  [{ feedItemId: " 9", type: "checkin_with" }, "FeedDetails", { id: 9 }],
  [{ type: "newsletter" }, "Explore", {}],
])("the notification %j opens %s", async (data, name, params) => {
  await startApp();
  await act(() => phone.change({ openedNotification: { data } }));
  expect(getStack().at(-1)).toEqual([name, params]);
});

test.each([
  [{ senderId: "99999999999", type: "friend_request_sent" }, { id: 1 }],
  [{ type: "direct_message", userId: "abc" }, undefined],
])("the notification %j opens “Page not found” for the user %j", async (data, user) => {
  await startApp(user);
  await act(() => phone.change({ openedNotification: { data } }));
  await flushTimers();
  expect(screen.getByText("Page not found")).toBeTruthy();
  expect(openDialogs).toEqual([]);
});

test("while a message is half written, notifications close no screens, but pickers return to their form", async () => {
  await startApp({ id: 1 });
  const stack: StackRoutes = [
    ["CreateClassSchedule", {}],
    ["EventProfile", { id: 381 }],
    ["DirectMessage", { userId: 7 }],
  ];
  await setStack(stack);
  const finishWork = registerPendingWork();
  const openNotification = (data: Record<string, string>) =>
    act(() => phone.change({ openedNotification: { data } }));
  await openNotification({ type: "direct_message", userId: "7" });
  expect(getStack()).toEqual(stack);
  await openNotification({ type: "direct_message", userId: "8" });
  await openNotification({ classId: "381", type: "class_starting" });
  expect(getStack()).toEqual([...stack, ["DirectMessage", { userId: 8 }], ["EventProfile", { id: 381 }]]);
  const choice = CommonActions.navigate("CreateClassSchedule", { capacity: 5 });
  await act(() => getNavigation().dispatch({ ...choice, source: getTopKey() }));
  expect(getStack()).toEqual([["CreateClassSchedule", { capacity: 5 }]]);
  finishWork();
});

test("the notification that started the app opens its screen once the navigator is ready", async () => {
  phone.state.launchNotification = { data: { classId: "5", type: "class_started" } };
  await startApp();
  expect(getStack()).toEqual([
    ["Explore", {}],
    ["EventProfile", { id: 5 }],
  ]);
});

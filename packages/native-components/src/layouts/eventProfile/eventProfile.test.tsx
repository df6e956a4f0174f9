/*
 * Tests the class page at two levels: whole pages rendered with a simulated server, clock and
 * phone, and the helper functions called directly with tables of cases. Page tests go through
 * renderPage, which builds a fresh store, cache and navigator, and they then move the fake clock
 * and call the video's callbacks by hand. LivePage adds a button that swaps the class data while
 * the page stays mounted. Time is relative to NOW throughout, so the expected seconds and minutes
 * are exact.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { phone } from "@quorvale/device/src/simulator/phone";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import dayjs from "dayjs";
import { type ReactNode, use, useState } from "react";
import { Button } from "react-native";
import { Provider } from "react-redux";
import { NEVER, of } from "rxjs";
import { LeaveReviewModalContext, type LeaveReviewModalContextValue } from "../../context/leaveReviewModal";
import { accessFlagsQuery } from "../../hooks/useAccessFlags";
import { reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import * as platform from "../../utilities/platform";
import { sortScheduledAttendees } from "./Attendees";
import { type DetailsClass, getDetailLines } from "./Details";
import type { EventProfileClass } from "./EventProfile.operations";
import { getHasAccessToStream, getShowStreamMode } from "./EventProfile.utils";
import { EventProfileDataLayer } from "./EventProfileDataLayer";
import type { KeyInfoClass } from "./keyInfo/KeyInfo.fragments";
import { getAudienceText } from "./keyInfo/KeyInfo.utils";
import { getOfferTexts } from "./top/offer/Offer.utils";
import { WrapperDataLayer } from "./WrapperDataLayer";

/**
 * In seconds, like the start and end times of the classes. The fake clock takes milliseconds,
 * hence the factor of 1000 below.
 */
const NOW = 1_800_000_000;

beforeEach(() => {
  // Each test starts with the clock at NOW again, however far an earlier test has moved it.
  jest.useFakeTimers({ now: NOW * 1000 });
});

const user = { firstname: "Ines", id: 4, lastname: "Calder", photo: null };
/**
 * The id equals that of the user above, so a test that signs in as 4 is the instructor.
 */
const instructor2 = { classSettings: null, id: 4, instructorProducts: [], urlSlug: "ines", user };
const gym = { city: "Washington", id: 7, name: "Harbour Yoga", state: "DC" };
const googlePlace = { city: "Arlington", id: "pier", lat: 38.8, long: -77, name: "Old Pier", state: "VA" };
const sharedFields = {
  description: "Stretch and breathe.",
  endTime: NOW + 2730,
  id: 1,
  name: "Morning Flow",
  photo: "https://photos.test/1.jpg",
  startTime: NOW,
};

/**
 * Requests through this link never get an answer, so the queries stay in their loading state and
 * neither data nor errors disturb the test.
 */
const pendingLink = new ApolloLink(() => NEVER);

const renderPage = async (page: ReactNode, link = pendingLink, userId: number | null = null) => {
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  // With the flags already in the cache, the page can read them although the link never answers.
  client.writeQuery({ data: { accessFlags: [] }, query: accessFlagsQuery, variables: { input: {} } });
  const store = configureStore({ reducer: { user: reduxStore.user.reducer } });
  // A userId of null stands for a guest; a number signs that member in, even without a token.
  store.dispatch(reduxStore.user.actions.setAuthToken({ token: null, userId }));
  const Stack = createStackNavigator();
  await render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="EventProfile">{() => page}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ApolloProvider>
    </Provider>,
  );
  // Lets the timers and promises that start on mounting settle. It also leaves the clock at 0.1
  // seconds after NOW, which the later time steps build on.
  await act(() => jest.advanceTimersByTimeAsync(100));
};

const getGeoLocation = () => ({ latitude: null, longitude: null });

/** The sections that only some classes have, each with the text that the test looks for. */
const sectionTexts = {
  "Covid 19": "Covid 19 Information",
  closed: "This venue is currently unavailable to Quorvale members.",
  description: "About this class",
  directions: "Direction and notes",
  instructor: "Ines Calder",
  "know before you go": "Know before you go",
  offer: "Purchase a plan to attend this class",
  place: "Location",
  venue: "Harbour Yoga",
};

// Each row gives the fields added to sharedFields, the access to the stream, and the sections
// expected. The names must be in the order of the keys in sectionTexts, because the test filters
// that object's entries. The rows also cover blank input: a description of one space counts as
// none, and a venue's class shows no "place" section even if it has a googlePlace.
test.each<[string, object, boolean, (keyof typeof sectionTexts)[]]>([
  [
    "a venue's class",
    {
      format: "IN_PERSON",
      googlePlace,
      gym: { ...gym, isOpen: true, isOpenNotes: "", knowBeforeYouGo: "Bring a towel." },
    },
    false,
    ["Covid 19", "description", "know before you go", "venue"],
  ],
  [
    "a closed venue's class",
    { description: " ", format: "IN_PERSON", gym: { ...gym, isOpen: false } },
    false,
    ["closed", "venue"],
  ],
  [
    "an instructor's in-person class",
    { directions: "Left of the pier.", format: "IN_PERSON", googlePlace, instructor2 },
    false,
    ["description", "directions", "instructor", "place"],
  ],
  ["a live stream", { format: "LIVE_STREAM", instructor2 }, true, ["description", "instructor"]],
  [
    "a recording without access",
    { format: "LIVE_STREAM", instructor2 },
    false,
    ["description", "instructor", "offer"],
  ],
])("the page of %s shows only its own sections", async (_, fields, hasAccessToStream, expected) => {
  await renderPage(
    <EventProfileDataLayer
      classInstance={{ ...sharedFields, ...fields } as EventProfileClass}
      hasAccessToStream={hasAccessToStream}
      isPlayingVODStream={!hasAccessToStream}
      isUpToDate
    />,
  );
  // Comparing the complete list also catches sections that should be absent, not just those that
  // are missing.
  const shown = Object.entries(sectionTexts).filter(([, text]) => screen.queryByText(text));
  expect(shown.map(([name]) => name)).toEqual(expected);
});

// Each response has a null class; only the errors differ. No error or a "not found" message leads
// to the same page, whereas any other message offers another try.
test.each([
  ["an empty response", "Page not found", {}],
  ["a 'not found' error", "Page not found", { errors: [{ message: "Class not found" }] }],
  ["another server error", "Try Again", { errors: [{ message: "The database is busy" }] }],
])("after %s, the page shows %p", async (_, text, errors) => {
  const props = { getGeoLocation, route: { params: { id: 1 } } } as ScreenProps<"EventProfile">;
  // Only the class query is answered. The member query and the subscription stay pending, so the
  // test also shows that these pages don't wait for them.
  const link = ApolloLink.split(
    ({ operationName }) => operationName === "EventProfile_classQuery",
    new ApolloLink(() => of({ data: { class: null }, ...errors })),
    pendingLink,
  );
  await renderPage(<WrapperDataLayer {...props} />, link);
  expect(screen.getByText(text)).toBeTruthy();
});

const liveStreamFields = { format: "LIVE_STREAM", startTime: NOW } as const;

const liveClass = {
  ...sharedFields,
  ...liveStreamFields,
  instructor2,
  isLiveNow: true,
  liveStreamStartTime: NOW,
  liveStreamURL: "https://films.test/1.m3u8",
  status: "DURING",
};

/**
 * The server's data after the end: the stream is no longer live and its URL is gone, but the start
 * time remains.
 */
const endedClass = { ...liveClass, isLiveNow: false, liveStreamEndTime: NOW, liveStreamURL: null };

type LivePageProps = {
  /** The fields of the class before and after the "NEXT" button is pressed. */
  phases: [object, object];
  /**
   * Without it, the context keeps the functions it already has.
   */
  review?: Pick<LeaveReviewModalContextValue, "setIsReviewable" | "toggleReviewsModal">;
};

/**
 * The page of a live stream. Its "NEXT" button simulates a change on the server, such as the end of the
 * stream.
 */
const LivePage = ({ phases, review }: LivePageProps) => {
  // Changing state instead of rendering a new page keeps the player mounted, so that its timers
  // and progress survive the change.
  const [fields, setFields] = useState(phases[0]);
  return (
    <LeaveReviewModalContext value={{ ...use(LeaveReviewModalContext), ...review }}>
      <Button onPress={() => setFields(phases[1])} title="NEXT" />
      <EventProfileDataLayer
        classInstance={fields as EventProfileClass}
        hasAccessToStream
        isPlayingVODStream={false}
        isUpToDate
      />
    </LeaveReviewModalContext>
  );
};

/**
 * The async variant lets promises settle between timers, and act applies the resulting React
 * updates before the test goes on.
 */
const advanceTime = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

// The phone's report at 7 comes only 2 seconds after the one at 5. It belongs to the interval that
// began at 0, so the change to "WATCHING" sent an extra report without resetting the timer. The
// browser reports nothing after 0 until "Play" is pressed at second 10.
test.each([
  ["phone", ["0 WAITING", "5 WATCHING", "7 WATCHING"]],
  // Browsers don't play a live stream until the user presses "Play". Only then does the user count as
  // watching.
  ["browser", ["0 WAITING", "10 WATCHING"]],
])(
  "on a %s, users are reported as waiting, then as watching, and the reporting interval doesn't restart",
  async (device, expected) => {
    const isWeb = jest.replaceProperty(platform, "isWeb", device === "browser");
    const reports: string[] = [];
    const link = new ApolloLink(({ operationName, variables }) => {
      // The clock reads 5.1 seconds when "NEXT" is pressed, because of the initial 0.1 in
      // renderPage; rounding down gives 5.
      if (operationName === "EventProfile_setVideoViewStatus")
        reports.push(`${Math.floor(Date.now() / 1000) - NOW} ${variables.input.status}`);
      return NEVER;
    });
    // Both phases are a minute past the scheduled start. So the change of status comes from the
    // stream going live, not from the clock.
    const startedClass = { ...liveClass, isLiveStream: true, startTime: NOW - 60 };
    const upcomingClass = {
      ...startedClass,
      isLiveNow: false,
      liveStreamStartTime: null,
      liveStreamURL: null,
    };
    await renderPage(<LivePage phases={[upcomingClass, startedClass]} />, link);
    await advanceTime(5000);
    await fireEvent.press(screen.getByText("NEXT"));
    // The test plays the part of the video here: it calls the callback that a loaded stream would
    // trigger.
    await act(() => screen.getByLabelText("Video").props.onLoad());
    await advanceTime(5000);
    if (platform.isWeb) await fireEvent.press(screen.getByLabelText("Play"));
    expect(reports).toEqual(expected);
    isWeb.restore();
  },
);

test("keeps the screen on while the user waits for a live class, until it is cancelled", async () => {
  const upcomingClass = { ...sharedFields, ...liveStreamFields, instructor2, startTime: NOW + 16 * 60 };
  // The list of calls is shared between tests. Setting its length to 0 empties the same array
  // instead of replacing it.
  phone.calls.length = 0;
  const getKeepAwakeCalls = () =>
    phone.calls.filter(({ service }) => service === "keepAwake").map(({ name }) => name);
  await renderPage(<LivePage phases={[upcomingClass, { ...upcomingClass, isCancelled: true }]} />);
  expect(getKeepAwakeCalls()).toEqual([]);
  // The class starts in 16 minutes, so one minute later it is within 15 minutes of its start, and
  // the screen lock is expected to begin.
  await advanceTime(60_000);
  expect(getKeepAwakeCalls()).toEqual(["start"]);
  await fireEvent.press(screen.getByText("NEXT"));
  expect(getKeepAwakeCalls()).toEqual(["start", "stop"]);
});

// The last two columns are the complete lists of calls expected for setIsReviewable and
// toggleReviewsModal. An empty list means that the function was never called.
test.each([
  ["a member", 2, [[true]], [[{ format: "LIVE_STREAM", id: 1 }]]],
  ["a guest", null, [], []],
])("%s watches a live stream; only members can review it", async (_, userId, isReviewable, modalCalls) => {
  const review = { setIsReviewable: jest.fn(), toggleReviewsModal: jest.fn() };
  // The stream runs longer than planned. So `status` is already "AFTER", although the class is still live.
  await renderPage(
    <LivePage phases={[{ ...liveClass, status: "AFTER" }, endedClass]} review={review} />,
    pendingLink,
    userId,
  );
  // Reads the props anew on each use, because a render can replace the callbacks.
  const getVideo = () => screen.getByLabelText("Video").props;
  // Members can be asked for a review after they have watched for three minutes. The time before the first
  // picture doesn't count.
  await advanceTime(180_000);
  await act(() => getVideo().onLoad());
  await act(() => getVideo().onProgress({ currentTime: 1 }));
  // These 179 seconds plus the one below make exactly three minutes since the first picture. The
  // 180 seconds before it would already have been enough if they counted.
  await advanceTime(179_000);
  expect(review.setIsReviewable).not.toHaveBeenCalled();
  await advanceTime(1000);
  expect(review.setIsReviewable.mock.calls).toEqual(isReviewable);

  // The stream is interrupted, and then continues.
  await act(() => getVideo().onEnd());
  // The class is still live in the data, so the end of the video is treated as an interruption and
  // doesn't ask for a review.
  expect(screen.getByText("Loading...")).toBeTruthy();
  expect(review.toggleReviewsModal).not.toHaveBeenCalled();
  await act(() => getVideo().onLoad());
  await act(() => getVideo().onProgress({ currentTime: 180 }));
  await fireEvent.press(screen.getByText("NEXT"));
  // The new data has no URL, yet the player keeps the old one, so that viewers can see the stream
  // to its end.
  expect(getVideo().uri).toBe(liveClass.liveStreamURL);
  // Now that the data says the stream has ended, the same callback finishes it: the message
  // appears, and members are asked for a review.
  await act(() => getVideo().onEnd());
  expect(review.toggleReviewsModal.mock.calls).toEqual(modalCalls);
  expect(screen.getByText("Live stream has ended")).toBeTruthy();
});

// The columns are the expected result, the case, the class fields and other state. The late and
// the never started class differ only in endTime: NOW + 60 still shows the player, while NOW
// doesn't, so a class that ends this very second counts as over. The two uploads differ only in
// the signed-in user, who is the instructor in the second.
test.each<[boolean, string, object, object?]>([
  [false, "a future class", { startTime: NOW + 60 }],
  [true, "a stream that has started early", { ...liveClass, startTime: NOW + 60 }],
  [true, "a class whose instructor is late", {}, { isAfterScheduledStartTime: true }],
  [false, "a class that never started", { endTime: NOW }, { isAfterScheduledStartTime: true }],
  [true, "a recording", { liveStreamEndTime: NOW, videos: [{ id: 1 }] }],
  [false, "a recording without access", { liveStreamEndTime: NOW }, { hasAccessToStream: false }],
  [false, "a cancelled class", { ...liveClass, isCancelled: true }],
  [
    false,
    "an uploaded recording before its start time",
    { isVideoUploaded: true, startTime: NOW + 60, videos: [{ id: 1 }] },
  ],
  [
    true,
    "the instructor's own upload before its start time",
    { isVideoUploaded: true, startTime: NOW + 60, videos: [{ id: 1 }] },
    { authorizedUserId: 4 },
  ],
])("the page starts with the player: %s for %s", (isShown, _, fields, values = {}) => {
  const classInstance = {
    ...liveStreamFields,
    endTime: NOW + 60,
    instructor2,
    ...fields,
  } as unknown as EventProfileClass;
  // The row's values come last, so they can override the defaults for access and start time.
  const state = { classInstance, hasAccessToStream: true, isAfterScheduledStartTime: false, ...values };
  expect(getShowStreamMode(state)).toBe(isShown);
});

// The first two rows fix the limit: 16 minutes before the start there is no text, and at exactly
// 15 minutes there is. A missing total counts as 0, and 1 takes the singular. Classes at a gym or
// in person have no text, even after the start.
test.each<[string | null, object]>([
  [null, { ...liveStreamFields, startTime: NOW + 16 * 60 }],
  ["0 Waiting", { ...liveStreamFields, startTime: NOW + 15 * 60 }],
  ["3 Watching", { ...liveStreamFields, liveStreamCurrentViewersTotal: 3, liveStreamStartTime: NOW }],
  [
    "1 View",
    { ...liveStreamFields, liveStreamEndTime: NOW, liveStreamStartTime: NOW, liveStreamViewersTotal: 1 },
  ],
  ["0 Views", { ...liveStreamFields, liveStreamEndTime: NOW, liveStreamStartTime: NOW }],
  [null, { ...liveStreamFields, gym, liveStreamStartTime: NOW }],
  [null, { format: "IN_PERSON", startTime: NOW }],
])("the text about the audience is %j for %j", (text, classInstance) => {
  expect(getAudienceText(classInstance as KeyInfoClass)).toBe(text);
});

/**
 * The class lasts 2730 seconds, or 45.5 minutes, and the lines below expect "46 minutes", so the
 * duration must not be cut down to 45.
 */
const inPerson = { endTime: NOW + 2730, format: "IN_PERSON", startTime: NOW } as const;

// The rows also cover the fallbacks: a blank instructor becomes "Staff Instructor", blank
// equipment adds no line, a missing product costs "$0.00", and missing settings give 8 hours.
// Prices are in cents, so 1250 becomes "$12.50". The online class ignores its place.
test.each<[string, object, string[]]>([
  [
    "a venue's class",
    { ...inPerson, equipmentNeeded: " ", gym, instructor: " " },
    ["46 minutes", "Staff Instructor"],
  ],
  [
    "an instructor's in-person class",
    { ...inPerson, googlePlace, hasLimitedCapacity: true, skillLevel: "ALL_LEVELS", totalCapacity: 9 },
    [
      "46 minutes",
      "All Levels",
      "$0.00 to attend",
      "Cancellations within 8 hours of class time cannot be refunded.",
      "9 person capacity",
      "Arlington, VA",
    ],
  ],
  [
    "a booked class",
    {
      ...inPerson,
      dropInProduct: { primaryPrice: { unitAmount: 1250 } },
      isAttending: true,
      refundEndTime: NOW + 60,
    },
    [
      "46 minutes",
      "Paid $12.50 to attend",
      `Free cancellation until ${dayjs.unix(NOW + 60).format("h:mm A [on] MMM DD")}`,
      "Unlimited capacity",
    ],
  ],
  [
    "a cancelled class that the member has paid for",
    {
      ...inPerson,
      dropInProduct: { primaryPrice: { unitAmount: 1250 } },
      isAttending: true,
      isCancelled: true,
    },
    ["46 minutes", "Paid $12.50 to attend", "Your refund has been initiated.", "Unlimited capacity"],
  ],
  ["an online class", { ...inPerson, format: "LIVE_STREAM", googlePlace }, ["46 minutes"]],
])("lists the details of %s", (_, classInstance, lines) => {
  // The second argument says whether the refund period is over; false keeps the cancellation lines
  // in their "still possible" form.
  expect(getDetailLines(classInstance as DetailsClass, false).map(({ text }) => text)).toEqual(lines);
});

/**
 * A payment that is overdue still gives access; the row with "canceled" shows the status that ends
 * it.
 */
const subscription = {
  id: 1,
  instructorProduct: { id: 1, instructor: { id: 4 } },
  status: "past_due" as const,
};

// In the last row the user, the class's instructor and the subscription's instructor are all
// missing. Two missing ids must not count as a match, or guests would get in.
test.each([
  [true, "a live stream", { isPlayingVODStream: false }],
  [false, "another instructor's recording", { authorizedUserId: 2 }],
  [true, "the instructor's own recording", { authorizedUserId: 4 }],
  [true, "a recording with a subscription to its instructor", { instructorSubscriptions: [subscription] }],
  [
    false,
    "a recording after the subscription has ended",
    { instructorSubscriptions: [{ ...subscription, status: "canceled" as const }] },
  ],
  [
    false,
    "a guest and a recording without an instructor",
    {
      classInstance: { format: "LIVE_STREAM" as const, instructor2: null },
      instructorSubscriptions: [{ ...subscription, instructorProduct: null }],
    },
  ],
])("access is %s for %s", (hasAccess, _, values) => {
  const classInstance = { format: "LIVE_STREAM" as const, instructor2: { id: 4 } };
  // Each row overrides the default case, a recording by instructor 4 seen by a guest without
  // subscriptions.
  expect(getHasAccessToStream({ classInstance, isPlayingVODStream: true, ...values })).toBe(hasAccess);
});

// A first name of one space is treated like a missing instructor: both give the title without a
// name.
test.each([
  ["Subscribe to Ines to attend their on-demand classes", instructor2],
  ["Subscribe to attend on-demand classes", { ...instructor2, user: { ...user, firstname: " " } }],
  ["Subscribe to attend on-demand classes", null],
])("a locked recording shows the title %j", (title, instructor) => {
  const offer = { hasInstructorSubscriptions: true, instructor2: instructor, isTrialOffered: true };
  expect(getOfferTexts(offer).title).toBe(title);
});

test("lists the signed-in member first among the attendees, and the others in the server's order", () => {
  const scheduledAttendees = [{ id: 1 }, { id: 2 }, { id: 3 }];
  const getSortedIds = (authorizedUserId?: number) =>
    sortScheduledAttendees({ authorizedUserId, scheduledAttendees }).map(({ id }) => id);
  // Member 3 moves to the front. Member 9 isn't in the list and a guest has no id, so for both the
  // order stays as it was.
  expect([getSortedIds(3), getSortedIds(9), getSortedIds()]).toEqual([
    [3, 1, 2],
    [1, 2, 3],
    [1, 2, 3],
  ]);
});

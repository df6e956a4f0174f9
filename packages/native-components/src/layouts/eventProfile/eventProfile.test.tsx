import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, render, screen } from "@testing-library/react-native";
import dayjs from "dayjs";
import type { ReactNode } from "react";
import { Provider } from "react-redux";
import { NEVER, of } from "rxjs";
import { accessFlagsQuery } from "../../hooks/useAccessFlags";
import { reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { sortScheduledAttendees } from "./attendees/Attendees.utils";
import type { DetailsClass } from "./details/Details.fragments";
import { getLines } from "./details/Details.utils";
import { EventProfile } from "./EventProfile";
import type { EventProfileClass } from "./EventProfile.operations";
import { getHasAccessToStream } from "./EventProfile.utils";
import { EventProfileDataLayer } from "./EventProfileDataLayer";
import type { KeyInfoClass } from "./keyInfo/KeyInfo.fragments";
import { getAudienceText } from "./keyInfo/KeyInfo.utils";

const NOW = 1_800_000_000;

beforeEach(() => {
  jest.useFakeTimers({ now: NOW * 1000 });
});

const user = { firstname: "Ines", id: 4, lastname: "Calder", photo: null };
const instructor2 = { classSettings: null, id: 4, instructorProducts: [], urlSlug: "ines", user };
const gym = { city: "Washington", id: 7, name: "Harbour Yoga", state: "DC" };
const googlePlace = { city: "Arlington", id: "pier", lat: 38.8, long: -77, name: "Old Pier", state: "VA" };
const shared = {
  description: "Stretch and breathe.",
  endTime: NOW + 2730,
  id: 1,
  name: "Morning Flow",
  photo: "https://photos.test/1.jpg",
  startTime: NOW,
};

const wait = new ApolloLink(() => NEVER);

const draw = async (page: ReactNode, link = wait) => {
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  client.writeQuery({ data: { accessFlags: [] }, query: accessFlagsQuery, variables: { input: {} } });
  const store = configureStore({ reducer: { user: reduxStore.user.reducer } });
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
  await act(() => jest.advanceTimersByTimeAsync(100));
};

const getGeoLocation = () => ({ latitude: null, longitude: null });

/** One text of each section that not every class has. */
const sections = {
  "Covid 19": "Covid 19 Information",
  description: "About this class",
  directions: "Direction and notes",
  instructor: "Ines Calder",
  "know before you go": "Know before you go",
  offer: "Purchase a plan to attend this class",
  place: "Location",
  venue: "Harbour Yoga",
};

test.each<[string, object, boolean, (keyof typeof sections)[]]>([
  [
    "a venue's",
    {
      format: "IN_PERSON",
      googlePlace,
      gym: { ...gym, isOpen: true, isOpenNotes: "", knowBeforeYouGo: "Bring a towel." },
    },
    false,
    ["Covid 19", "description", "know before you go", "venue"],
  ],
  [
    "a closed venue's",
    { description: " ", format: "IN_PERSON", gym: { ...gym, isOpenNotes: "Closed." } },
    false,
    ["venue"],
  ],
  [
    "an instructor's in person",
    { directions: "Left of the pier.", format: "IN_PERSON", googlePlace, instructor2 },
    false,
    ["description", "directions", "instructor", "place"],
  ],
  ["a live stream", { format: "LIVE_STREAM", instructor2 }, true, ["description", "instructor"]],
  [
    "a recording of others",
    { format: "LIVE_STREAM", instructor2 },
    false,
    ["description", "instructor", "offer"],
  ],
])("the page of %s class has its sections only", async (_, fields, hasAccessToStream, expected) => {
  await draw(
    <EventProfile
      bottomPadding={16}
      classInstance={{ ...shared, ...fields } as EventProfileClass}
      getGeoLocation={getGeoLocation}
      hasAccessToStream={hasAccessToStream}
      hasBookBar
    />,
  );
  const shown = Object.entries(sections).filter(([, text]) => screen.queryByText(text));
  expect(shown.map(([name]) => name)).toEqual(expected);
});

test("a class that the server doesn't know, without calling it an error, is not found", async () => {
  const props = { getGeoLocation, route: { params: { id: 1 } } } as ScreenProps<"EventProfile">;
  const link = ApolloLink.split(
    ({ operationName }) => operationName === "EventProfile_classQuery",
    new ApolloLink(() => of({ data: { class: null } })),
    wait,
  );
  await draw(<EventProfileDataLayer {...props} />, link);
  expect(screen.getByText("Page not found")).toBeTruthy();
});

const live = { format: "LIVE_STREAM", startTime: NOW } as const;

test.each<[string | null, object]>([
  [null, { ...live, startTime: NOW + 16 * 60 }],
  ["0 Waiting", { ...live, startTime: NOW + 15 * 60 }],
  ["3 Watching", { ...live, liveStreamCurrentViewersTotal: 3, liveStreamStartTime: NOW }],
  ["1 View", { ...live, liveStreamEndTime: NOW, liveStreamStartTime: NOW, liveStreamViewersTotal: 1 }],
  ["0 Views", { ...live, liveStreamEndTime: NOW, liveStreamStartTime: NOW }],
  [null, { ...live, gym, liveStreamStartTime: NOW }],
  [null, { format: "IN_PERSON", startTime: NOW }],
])("the audience is %s", (text, classInstance) => {
  expect(getAudienceText(classInstance as KeyInfoClass)).toBe(text);
});

const inPerson = { endTime: NOW + 2730, format: "IN_PERSON", startTime: NOW } as const;

test.each<[string, object, string[]]>([
  [
    "a venue's class",
    { ...inPerson, equipmentNeeded: " ", gym, instructor: " " },
    ["46 minutes", "Staff Instructor"],
  ],
  [
    "an instructor's class",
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
    "a booked one",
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
  ["an online class", { ...inPerson, format: "LIVE_STREAM", googlePlace }, ["46 minutes"]],
])("the details of %s", (_, classInstance, lines) => {
  expect(getLines(classInstance as DetailsClass, false).map(({ text }) => text)).toEqual(lines);
});

const subscription = { id: 1, instructorProduct: { id: 1, instructor: { id: 4 } } };

test.each([
  [true, "a live stream", { isPlayingVODStream: false }],
  [false, "a recording", { authorizedUserId: 2 }],
  [true, "one's own recording", { authorizedUserId: 4 }],
  [true, "the recording of an instructor one subscribes to", { instructorSubscriptions: [subscription] }],
  [
    false,
    "a guest's recording without an instructor",
    {
      classInstance: { format: "LIVE_STREAM" as const, instructor2: null },
      instructorSubscriptions: [{ id: 1, instructorProduct: null }],
    },
  ],
])("access is %s to %s", (hasAccess, _, values) => {
  const classInstance = { format: "LIVE_STREAM" as const, instructor2: { id: 4 } };
  expect(getHasAccessToStream({ classInstance, isPlayingVODStream: true, ...values })).toBe(hasAccess);
});

test("a member who has booked stands first among the attendees, the others as the server lists them", () => {
  const scheduledAttendees = [{ id: 1 }, { id: 2 }, { id: 3 }];
  const sort = (authorizedUserId?: number) =>
    sortScheduledAttendees({ authorizedUserId, scheduledAttendees }).map(({ id }) => id);
  expect([sort(3), sort(9), sort()]).toEqual([
    [3, 1, 2],
    [1, 2, 3],
    [1, 2, 3],
  ]);
});

/*
 * Checks how `linking` turns paths into routes and routes into paths, and how the parsers treat
 * invalid values. The helpers use the real configuration, so changing a path or parameter in the
 * route table can break these cases.
 */
import { linking } from "./linking";
import { validateDayPicker, validateInteger, validateStartTime } from "./parsers";

/**
 * Undefined if the path opens nothing. Looking at the first route is enough, because `linking`
 * returns just one.
 */
const getRoute = (path: string) => linking.getStateFromPath?.(path, linking.config)?.routes[0];
/**
 * The state has no `index`, so `linking` falls back to the last route, which is the only one here.
 */
const getPath = (name: string, params?: object) =>
  linking.getPathFromState?.({ routes: [{ name, params }] }, linking.config);

/**
 * Returns Unix seconds in local time, at midnight unless an hour is given. `setDate` rolls over
 * the end of a month.
 */
const startOfDay = (daysAhead: number, hour = 0) => {
  const day = new Date();
  day.setDate(day.getDate() + daysAhead);
  return day.setHours(hour, 0, 0, 0) / 1000;
};

// An invalid id of the page's own record becomes null, while other invalid parameters become
// undefined. Ids end at 2,147,483,647, the largest signed 32-bit integer. A selected date at 15:00
// is moved back to midnight of that day.
test.each([
  ["/events/12", "EventProfile", { id: 12 }],
  ["/events/abc", "EventProfile", { id: null }],
  ["/venues/2147483647", "VenueProfile", { gymId: 2_147_483_647 }],
  ["/venues/2147483648", "VenueProfile", { gymId: null }],
  ["/users/undefined", "UserProfile", {}],
  ["/i/ann?id=99999999999", "InstructorProfile", { id: null, urlSlug: "ann" }],
  ["/events?activityId=99999999999", "Events", {}],
  ["/events/12/reviews?utm=mail", "EventProfileReviews", { id: 12, utm: "mail" }],
  [
    "/events?activityId=3&isDistanceOn=true&format=virtual",
    "Events",
    { activityId: 3, format: "virtual", isDistanceOn: true },
  ],
  ["/events?format=online&activityId=3&activityId=4", "Events", { activityId: 3 }],
  ["/i/ann/schedule", "InstructorProfileSchedule", { urlSlug: "ann" }],
  [getPath("InstructorProfile", { id: 5 }) ?? "", "InstructorProfile", { id: 5 }],
  ["mySchedule/", "MySchedule", {}],
  ["/manageSubscriptions/5", "ManageSubscription", { id: "5" }],
  ["/login?phoneNumber=5550100&mode=VERIFY_CODE&originalRouteName=Settings", "NewLogin", {}],
  [
    `/venues/7/schedule?selectedDate=${startOfDay(1, 15)}`,
    "VenueSchedule",
    { id: 7, selectedDate: startOfDay(1) },
  ],
])("%s opens %s", (path, name, params) => {
  // Routes with an invalid id also carry their `path`, which is blanked here. `toEqual` ignores
  // undefined properties, so the rows list only parameters that have a value.
  expect({ ...getRoute(path), path: undefined }).toEqual({ name, params });
});

test("a link sets every parameter of its route, so that old filters disappear", () => {
  // Compares the keys, because the values are undefined and `toEqual` would not notice if they
  // were missing.
  expect(Object.keys(getRoute("/venues")?.params ?? {})).toEqual(
    expect.arrayContaining(["activityId", "isFavorite"]),
  );
});

// Paths are case-sensitive, so `/Events/12` doesn't match `/events/12`.
test.each(["/", "/nowhere", "/Events/12", "/FeedDetails?id=1"])("%s opens nothing", (path) => {
  expect(getRoute(path)).toBeUndefined();
});

// Null and undefined are left out, but false stays in the URL.
test.each([
  ["EventProfile", { id: 12 }, "/events/12"],
  ["Events", { activityId: null, isFavorite: false, isTimeOn: undefined }, "/events?isFavorite=false"],
  ["NewLogin", { mode: "VERIFY_CODE", originalParams: "{}", phoneNumber: "5550100" }, "/login"],
  [
    "CreateClassSchedule",
    { repeatRules: [{ day: "MONDAY", time: "9:00" }] },
    "/instructorMode/events/create",
  ],
  ["SelectCity", { setCity: () => {} }, "/SelectCity"],
])("the URL of %s contains only the parameters that a link can set", (name, params, expectedPath) => {
  expect(getPath(name, params)).toBe(expectedPath);
});

test("invalid values become undefined or a default", () => {
  expect([" -4", "12abc", 7.8, "abc", null].map(validateInteger)).toEqual([-4, 12, 7, undefined, undefined]);
  // The accepted range runs from today to midnight seven days ahead. Six days ahead at 20:00 is
  // rounded down to its midnight, while yesterday, one hour past the limit and "soon" all become
  // today.
  const days = [startOfDay(-1), startOfDay(6, 20), startOfDay(7), startOfDay(7, 1), "soon"];
  expect(days.map(validateDayPicker)).toEqual([0, 6, 7, 0, 0].map((ahead) => startOfDay(ahead)));
  expect(validateStartTime("1700000000")).toBe(1_700_000_000);
  // The default is 24 hours from now, or 86,400 seconds. A precision of -1 allows a difference of
  // less than 5 seconds.
  expect(validateStartTime(undefined) - Date.now() / 1000).toBeCloseTo(86_400, -1);
});

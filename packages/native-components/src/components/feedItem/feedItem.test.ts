/*
 * Tests the texts and slider pages that feed entries derive from their data. The functions are
 * called directly, without rendering a component. Where a text depends on the current time, the
 * expected values cover the points at which its format changes.
 */
import dayjs from "dayjs";
import { formatTime as formatAge } from "./comment/Comment.utils";
import type { FeedPictures } from "./FeedItem.fragments";
import { formatTime, getOthersText, getSliderPages } from "./FeedItem.utils";

// The last two rows surround the limit of 364 days. Mar 4th at 9:00 is 364 full days before the
// fixed time, so the year is left out. Mar 3rd at 16:00 is exactly 365 days before it, so the year
// appears.
test.each([
  ["2026-03-03T15:07", "Today at 3:07pm"],
  ["2026-03-02T23:59", "Yesterday at 11:59pm"],
  ["2026-03-01T09:00", "Mar 1st at 9:00am"],
  ["2025-03-04T09:00", "Mar 4th at 9:00am"],
  ["2025-03-03T16:00", "Mar 3rd 2025"],
])("shows the time %s as %j", (time, text) => {
  // `formatTime` reads the clock itself, so the clock must be fixed before the call. Neither this
  // time nor those in the table have an offset, so they are all local and the test passes in any
  // time zone.
  jest.useFakeTimers({ now: new Date("2026-03-03T16:00") });
  expect(formatTime({ createdTime: dayjs(time).unix() })).toBe(text);
});

// The time is 90 seconds ahead, as if the server's clock were fast, and must be treated as now.
test("never shows a comment's time as being in the future", () => {
  expect(formatAge({ createdTime: dayjs().unix() + 90 })).toBe("a few seconds ago");
});

test.each([
  [1, ""],
  [2, " and 1 other"],
  [5, " and 4 others"],
])("with %i tagged friends, the title ends in %j", (count, text) => {
  expect(getOthersText(count)).toBe(text);
});

/**
 * The second picture must not appear in any result, as a venue gets one page at most.
 */
const gym = { backgroundImages: ["venue", "second"] } as FeedPictures["gym"];

test.each<[string, FeedPictures, string[]]>([
  ["the member's photo and then the venue", { gym, photos: ["photo"] }, ["photo", "venue, named"]],
  [
    "the member's photo with the name of a venue that has no photo",
    { gym: { ...gym, backgroundImages: null } as typeof gym, photos: ["photo"] },
    ["photo, named"],
  ],
  ["only the member's photo if there is no venue", { gym: null, photos: ["photo"] }, ["photo"]],
  [
    "only the venue's name if there are no photos",
    { gym: { ...gym, backgroundImages: [] } as typeof gym, photos: [] },
    ["null, named"],
  ],
])("shows %s", (_, pictures, pages) => {
  // Turns each page into a short text, so that the order, the picture and the place of the venue's
  // name are compared at once. A page without a picture reads "null".
  expect(getSliderPages(pictures).map(({ isVenue, uri }) => `${uri}${isVenue ? ", named" : ""}`)).toEqual(
    pages,
  );
});

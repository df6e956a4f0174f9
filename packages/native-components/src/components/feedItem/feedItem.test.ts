import dayjs from "dayjs";
import { formatTime as formatAge } from "./comment/Comment.utils";
import type { FeedPictures } from "./FeedItem.fragments";
import { formatTime, getOthersText, getSliderPages } from "./FeedItem.utils";

test.each([
  ["2026-03-03T15:07", "Today at 3:07pm"],
  ["2026-03-02T23:59", "Yesterday at 11:59pm"],
  ["2026-03-01T09:00", "Mar 1st at 9:00am"],
  ["2025-03-04T09:00", "Mar 4th at 9:00am"],
  ["2025-03-03T16:00", "Mar 3rd 2025"],
])("an entry of %s reads %j", (time, text) => {
  jest.useFakeTimers({ now: new Date("2026-03-03T16:00") });
  expect(formatTime({ createdTime: dayjs(time).unix() })).toBe(text);
});

test("a comment is never from the future", () => {
  expect(formatAge({ createdTime: dayjs().unix() + 90 })).toBe("a few seconds ago");
});

test.each([
  [1, ""],
  [2, " and 1 other"],
  [5, " and 4 others"],
])("with %i friends the title ends in %j", (count, text) => {
  expect(getOthersText(count)).toBe(text);
});

const gym = { backgroundImages: ["venue", "second"] } as FeedPictures["gym"];

test.each<[string, FeedPictures, string[]]>([
  ["both", { gym, photos: ["photo"] }, ["photo", "venue, named"]],
  [
    "a photo of a venue without one",
    { gym: { ...gym, backgroundImages: null } as typeof gym, photos: ["photo"] },
    ["photo, named"],
  ],
  ["a photo without a venue", { gym: null, photos: ["photo"] }, ["photo"]],
  [
    "a venue without pictures",
    { gym: { ...gym, backgroundImages: [] } as typeof gym, photos: [] },
    ["null, named"],
  ],
])("shows %s", (_, pictures, pages) => {
  expect(getSliderPages(pictures).map(({ isVenue, uri }) => `${uri}${isVenue ? ", named" : ""}`)).toEqual(
    pages,
  );
});

/*
 * Checks the texts and the picture URL for a card by calling the functions directly, without
 * rendering a card.
 */
import { getAttendanceText, getClassPictureUrl, getDuration } from "./ClassInstanceCard.utils";

// Up to and including 7200 seconds, the text has only minutes. Above that, leftover seconds are
// dropped: 7230 is two hours and 30 seconds, so no minutes appear.
test.each([
  [5400, "· 90 mins"],
  [7200, "· 120 mins"],
  [7230, "· 2 hrs"],
  [7260, "· 2 hrs 1 mins"],
  [9000, "· 2 hrs 30 mins"],
])("shows %i seconds as %j", (length, text) => {
  expect(getDuration({ endTime: 500 + length, startTime: 500 })).toBe(text);
});

/**
 * The viewers are already set here, which shows that they are ignored until there is a
 * `liveStreamEndTime`.
 */
const planned = {
  endTime: 3600,
  liveStreamEndTime: null,
  liveStreamStartTime: null,
  liveStreamViewersTotal: 12,
  scheduledAttendees: [{ id: 1 }, { id: 2 }, { id: 3 }],
  startTime: 0,
};

test("shows the viewers of a finished stream, and the bookings before that", () => {
  // The stream lasted 2760 - 60 = 2700 seconds, so 45 minutes replace the planned 60.
  const streamed = { ...planned, liveStreamEndTime: 2760, liveStreamStartTime: 60 };
  expect([planned, streamed, { ...streamed, liveStreamViewersTotal: 1 }].map(getAttendanceText)).toEqual([
    "3 booked · 60 mins",
    "12 viewers · 45 mins",
    "1 viewer · 45 mins",
  ]);
});

test("prefers the first recording to the class's photo, and that to the instructor's", () => {
  const instructor2 = { id: 7, user: { id: 7, firstname: "Mara", lastname: "Lindqvist", photo: "mara" } };
  const videos = [{ id: 1, thumbnailURL: "https://stills.quorvale.test/1.jpg?time=3" }];
  expect([
    getClassPictureUrl({ instructor2, photo: "", videos: [] }),
    getClassPictureUrl({ instructor2, photo: "class", videos: null }),
    getClassPictureUrl({ instructor2, photo: "class", videos }),
  ]).toEqual([
    "mara",
    "class",
    "https://stills.quorvale.test/1.jpg?time=3&fit_mode=smartcrop&height=180&width=180",
  ]);
});

import { getEmptyListTexts, getTabs } from "./InstructorLiveStreamCompleted.utils";

test.each([
  [
    { format: "LIVE_STREAM", isVideoUploaded: false },
    [
      "Tips: Nothing yet...",
      "Reviews: Nothing yet...",
      "Attendees: Nothing here...",
      "No Shows: No delinquents",
    ],
  ],
  [
    { format: "LIVE_STREAM", isVideoUploaded: true },
    ["Tips: Nothing yet...", "Reviews: Nothing yet...", "Attendees: Nothing here..."],
  ],
  [
    { format: "IN_PERSON", isVideoUploaded: false },
    ["Tips: Nothing yet...", "Reviews: Nothing yet...", "Bookings: Nothing here..."],
  ],
] as const)("shows the tabs of the class %p, with their texts for empty lists", (classInstance, texts) => {
  const { format } = classInstance;
  expect(
    getTabs(classInstance).map(
      ({ index, title }) => `${title}: ${getEmptyListTexts({ format, tabIndex: index }).title}`,
    ),
  ).toEqual(texts);
});

/*
 * Checks the three results of the subscription text: a date, not subscribed, and unknown.
 */
import dayjs from "dayjs";
import { getSubscribedTimeText } from "./InstructorUserProfile.utils";

/**
 * Uses one id for the subscription, its product and its instructor.
 */
const createSubscription = (instructorId: number, date: string) => ({
  id: instructorId,
  instructorProduct: { id: instructorId, instructor: { id: instructorId } },
  status: "active" as const,
  subscribedAtTime: dayjs(date).unix(),
});
/**
 * Instructor 4 comes second, so taking just the first entry would fail the test.
 */
const instructorSubscriptions = [createSubscription(8, "2020-01-01"), createSubscription(4, "2021-03-05")];

// Instructor 5 has the flag but no entry in the list, hence null rather than a date.
test.each([
  [4, true, "March 05, 2021"],
  [4, false, "Not subscribed to you"],
  [5, true, null],
])(
  "for instructor %p and hasInstructorSubscription %p, the subscription date is %p",
  (authorizedUserId, hasInstructorSubscription, text) => {
    expect(
      getSubscribedTimeText({ authorizedUserId, hasInstructorSubscription, instructorSubscriptions }),
    ).toBe(text);
  },
);

/*
 * Checks the order of the activities and the lengths of their bars together.
 */
import { getBarLength } from "../VenueProfile.utils";
import { getActivities } from "./CheckinActivities.utils";

test("lists activities that are offered or were done at the venue, with bars relative to the most frequent one", () => {
  const createActivity = (totalCheckins: number | null, index: number) => ({
    icon: null,
    id: index,
    name: null,
    totalCheckins,
  });
  // The index becomes the ID. Activity 3 has no check-ins and isn't offered, so it drops out.
  // Equal counts keep their input order, such as 1 before 5.
  const allActivities = [null, 3, 500, 0, 125, 3, 0].map(createActivity);
  const activities = getActivities({ allActivities, gymActivities: [{ id: 0 }, { id: 2 }, { id: 6 }] });
  expect(activities.map(({ id, totalCheckins }) => [id, getBarLength(totalCheckins, 500)])).toEqual([
    [2, "100%"],
    [4, "25%"],
    [1, "1%"],
    [5, "1%"],
    [0, "1%"],
    [6, "1%"],
  ]);
  // A maximum of zero must not lead to a division by zero.
  expect(getBarLength(0, 0)).toBe("1%");
});

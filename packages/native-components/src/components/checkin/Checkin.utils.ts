import { SOONEST_FIRST } from "../../utilities/times";

const HALF_AN_HOUR = 30 * 60;

/** The venue's classes that a member may come to: those that begin soon, or have just begun. */
export const getClassesInput = ({ gymId, time }: { gymId: number; time: number }) => ({
  gymId,
  includeFreeGyms: true,
  orderBy: SOONEST_FIRST,
  startTimeRange: { end: time + HALF_AN_HOUR, start: time - HALF_AN_HOUR },
});

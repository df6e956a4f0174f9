import { SOONEST_FIRST } from "../../utilities/times";

const HALF_AN_HOUR = 30 * 60;

/**
 * Returns the query input for the classes to which members can check in: those that start within half an hour, or started within
 * the last one.
 */
export const getClassesInput = ({ gymId, time }: { gymId: number; time: number }) => ({
  gymId,
  includeFreeGyms: true,
  orderBy: SOONEST_FIRST,
  startTimeRange: { end: time + HALF_AN_HOUR, start: time - HALF_AN_HOUR },
});

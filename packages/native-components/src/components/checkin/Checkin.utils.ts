import { SOONEST_FIRST } from "../../utilities/times";

const HALF_AN_HOUR = 30 * 60;

/**
 * Returns the query input for the classes to which members can check in: those that start in the next half hour or have started
 * in the last half hour.
 */
export const getCheckinClassesInput = ({ gymId, time }: { gymId: number; time: number }) => ({
  gymId,
  includeFreeGyms: true,
  orderBy: SOONEST_FIRST,
  startTimeRange: { end: time + HALF_AN_HOUR, start: time - HALF_AN_HOUR },
});

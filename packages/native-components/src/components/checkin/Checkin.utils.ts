import { SOONEST_FIRST } from "../../utilities/times";

const HALF_HOUR_SECONDS = 30 * 60;

/**
 * Returns the query input for classes to which members can check in. These start at most half an hour before
 * or after `time`.
 */
export const getCheckinClassesInput = ({ gymId, time }: { gymId: number; time: number }) => ({
  gymId,
  includeFreeGyms: true,
  orderBy: SOONEST_FIRST,
  startTimeRange: { end: time + HALF_HOUR_SECONDS, start: time - HALF_HOUR_SECONDS },
});

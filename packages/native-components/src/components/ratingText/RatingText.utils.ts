import dayjs from "dayjs";

const NEW_MONTHS = 2;

/**
 * Whether an instructor was approved so recently that nobody expects reviews yet. `approvedTime` is in Unix
 * seconds.
 */
export const isNewInstructor = (approvedTime?: number | null): boolean =>
  approvedTime != null && approvedTime > dayjs().startOf("day").subtract(NEW_MONTHS, "month").unix();

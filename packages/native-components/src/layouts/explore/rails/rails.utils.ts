import dayjs from "dayjs";
import { SCREEN_PADDING } from "../../../utilities/platform";

const HOUR = 3600;
const NEW_DAYS = 14;

/** From where and when the rails look. */
export type Standpoint = { readonly lat: number | null; readonly long: number | null; readonly now: number };

/** The gap between two class cards. */
export const cardStyle = { marginRight: SCREEN_PADDING };

/** From some hours ago to the end of a later day, all in Unix seconds. */
export const getTimeRange = ({ days, hoursAgo, now }: { days: number; hoursAgo: number; now: number }) => ({
  start: now - hoursAgo * HOUR,
  end: dayjs.unix(now).add(days, "day").endOf("day").unix(),
});

export const getIsNewInstructor = (
  { approvedTime }: { approvedTime: number | null },
  { now }: Standpoint,
): boolean => approvedTime != null && now - approvedTime < NEW_DAYS * 24 * HOUR;

type Person = {
  readonly user: { readonly firstname: string | null; readonly lastname: string | null } | null;
};

/** By code, not by locale; those without a name come last. */
const compareNames = (first?: string | null, second?: string | null): number => {
  if (first === second) return 0;
  if (first == null) return second == null ? 0 : 1;
  return second == null || first < second ? -1 : 1;
};

export const sortByName = <Instructor extends Person>(instructors: readonly Instructor[]): Instructor[] =>
  [...instructors].sort(
    ({ user: first }, { user: second }) =>
      compareNames(first?.firstname, second?.firstname) || compareNames(first?.lastname, second?.lastname),
  );

import { SCREEN_PADDING } from "../../../utilities/platform";

const NEW_TIME = 14 * 24 * 3600;

/** From where and when the rails look. */
export type Standpoint = { readonly lat: number | null; readonly long: number | null; readonly now: number };

/** The gap between two class cards. */
export const cardStyle = { marginRight: SCREEN_PADDING };

export const getIsNewInstructor = (
  { approvedTime }: { approvedTime: number | null },
  { now }: Standpoint,
): boolean => approvedTime != null && now - approvedTime < NEW_TIME;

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

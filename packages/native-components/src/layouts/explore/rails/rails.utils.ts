import { comparePeople } from "../../../utilities/people";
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

export const sortByName = <Instructor extends Person>(instructors: readonly Instructor[]): Instructor[] =>
  [...instructors].sort((one, other) => comparePeople(one.user, other.user));

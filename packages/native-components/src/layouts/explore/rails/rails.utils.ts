import type { RouteParams } from "../../../routes";
import { comparePeople } from "../../../utilities/people";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { getNextClassDay } from "../../../utilities/times";

const NEW_INSTRUCTOR_SECONDS = 14 * 24 * 3600;

/** From where and when the rails look. */
export type SearchOrigin = {
  readonly lat: number | null;
  readonly long: number | null;
  readonly now: number;
};

/** The gap between two class cards. */
export const cardStyle = { marginRight: SCREEN_PADDING };

export const isNewInstructor = (
  { approvedTime }: { approvedTime: number | null },
  { now }: SearchOrigin,
): boolean => approvedTime != null && now - approvedTime < NEW_INSTRUCTOR_SECONDS;

type Format = NonNullable<NonNullable<RouteParams["Events"]>["format"]>;

/**
 * What a rail's "View More" opens the list with. The list shows one day: the first on which one of the classes is still to
 * begin, which in the evening may be another one.
 */
export const getEventsParams = (
  format: Format,
  classes: readonly { readonly startTime: number | null }[],
): RouteParams["Events"] => ({ format, isFormatOn: true, selectedDate: getNextClassDay(classes) });

type Person = {
  readonly user: { readonly firstname: string | null; readonly lastname: string | null } | null;
};

export const sortByName = <Instructor extends Person>(instructors: readonly Instructor[]): Instructor[] =>
  [...instructors].sort((one, other) => comparePeople(one.user, other.user));

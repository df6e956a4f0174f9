import type { RouteParams } from "../../../routes";
import { comparePeople } from "../../../utilities/people";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { getNextClassDay } from "../../../utilities/times";

const NEW_INSTRUCTOR_SECONDS = 14 * 24 * 3600;

/**
 * The user's position and the current time. The Explore screen uses them to search for classes and
 * instructors.
 */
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
 * Returns the parameters for the list of classes that "View More" opens. That list shows a single day, so it
 * starts with the day of the next class.
 */
export const getEventsParams = (
  format: Format,
  classes: readonly { readonly startTime: number | null }[],
): RouteParams["Events"] => ({ format, isFormatOn: true, selectedDate: getNextClassDay(classes) });

type Person = {
  readonly user: { readonly firstname: string | null; readonly lastname: string | null } | null;
};

export const sortInstructorsByName = <Instructor extends Person>(
  instructors: readonly Instructor[],
): Instructor[] => [...instructors].sort((one, other) => comparePeople(one.user, other.user));

import dayjs from "dayjs";
import calendar from "dayjs/plugin/calendar";
import type { RouteName, RouteParams } from "../../routes";
import { hasClassPage } from "../../utilities/classes";

dayjs.extend(calendar);

/** The screen that a press on the row opens. */
export type NavigationTarget = {
  [Name in RouteName]: { routeName: Name; params: RouteParams[Name] };
}[RouteName];

/**
 * Formats a time as "Today at 9:05 AM" or "Last Monday at 6:30 PM", or only as a date if it is older than a
 * week: "03/14/2021".
 */
export const formatNotificationTime = (createdTime: number): string => dayjs.unix(createdTime).calendar();

/** Formats a time as "Monday at 6:30pm". */
export const formatWeekdayAndTime = (startTime: number): string =>
  dayjs.unix(startTime).format("dddd [at] h:mma");

type Named = { readonly id: number; readonly name: string | null };

type LinkedClass = Parameters<typeof hasClassPage>[0] & { readonly id: number };

/** Returns the page of the class. Returns undefined for a deleted class, which has none. */
export const getClassTarget = (record: LinkedClass | null): NavigationTarget | undefined =>
  record && hasClassPage(record) ? { params: { id: record.id }, routeName: "EventProfile" } : undefined;

/** Describes a class to the instructor who teaches it, such as "your Yoga Flow class". */
export const getOwnClassText = (record: Named | null): string =>
  ["your", record?.name, "class"].filter(Boolean).join(" ");

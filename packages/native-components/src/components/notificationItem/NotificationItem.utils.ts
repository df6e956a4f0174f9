import dayjs from "dayjs";
import calendar from "dayjs/plugin/calendar";
import type { RouteName, RouteParams } from "../../routes";

dayjs.extend(calendar);

/** The screen that a row leads to. */
export type NavigationTarget = {
  [Name in RouteName]: { routeName: Name; params: RouteParams[Name] };
}[RouteName];

/** "Today at 9:05 AM", "Last Monday at 6:30 PM", and from a week on "03/14/2021". */
export const formatTime = (createdTime: number): string => dayjs.unix(createdTime).calendar();

/** "Monday at 6:30pm" */
export const formatClassTime = (startTime: number): string => dayjs.unix(startTime).format("dddd [at] h:mma");

type Named = { readonly id: number; readonly name: string | null };

export const getClassTarget = (record: { readonly id: number } | null): NavigationTarget | undefined =>
  record ? { params: { id: record.id }, routeName: "EventProfile" } : undefined;

/** A class of the reader's own. */
export const getOwnClassText = (record: Named | null): string =>
  ["your", record?.name, "class"].filter(Boolean).join(" ");

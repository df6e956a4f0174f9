import { permissions } from "../permissions";
import type { PermissionStatus } from "../permissions/types";
import type { CalendarAccess, CalendarService } from "./types";

const toAccess = (status: PermissionStatus): CalendarAccess =>
  status === "granted" ? "authorized" : "denied";

export const calendarAccess: Pick<CalendarService, "getAccess" | "requestAccess"> = {
  getAccess: async () => toAccess(await permissions.check("calendar")),
  requestAccess: async () => toAccess(await permissions.request("calendar")),
};

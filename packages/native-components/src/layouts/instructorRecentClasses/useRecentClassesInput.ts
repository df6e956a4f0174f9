import dayjs from "dayjs";
import type { VariablesOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useReferenceTime } from "../../hooks/useReferenceTime";
import type { recentClassesQuery } from "./InstructorRecentClasses.operations";

/**
 * Returns the query input for the signed-in instructor's classes of the last 30 days, latest first. Returns
 * null for guests.
 */
export const useRecentClassesInput = (): VariablesOf<typeof recentClassesQuery>["input"] | null => {
  const instructorId = useAuthorizedUserId();
  const now = dayjs.unix(useReferenceTime().time);
  if (instructorId == null) return null;
  return {
    includeFormats: ["IN_PERSON", "LIVE_STREAM"],
    includeUnlisted: true,
    instructorId,
    isOver: true,
    orderBy: { direction: "DESC", field: "startTime" },
    startTimeRange: { end: now.add(30, "minutes").unix(), start: now.subtract(30, "days").unix() },
    type: "CLASS",
  };
};

import dayjs from "dayjs";
import type { VariablesOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useReferenceTime } from "../../hooks/useReferenceTime";
import type { recentClassesQuery } from "./InstructorRecentClasses.operations";

/** Asks for what the signed-in instructor gave in the last 30 days, the newest first. Null for a guest. */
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

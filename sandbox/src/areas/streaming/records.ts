import { defineTable } from "../../backend/table.ts";
import type { LiveStreamViewStatus } from "../../schema.generated.ts";

/** A part of a recording. The parts play in the order of their ids. */
export type ClassVideoRow = {
  id: number;
  classId: number;
  /** The name of the clip that plays as this part. */
  film: string;
  /** Seconds. */
  duration: number;
};

/** An entry in the chat of a class: a message, a mood or a tip. */
export type ClassCommentRow = {
  id: number;
  classId: number;
  userId: number;
  comment: string | null;
  moodId: number | null;
  tipId: number | null;
  elapsedSeconds: number;
  isDuringLiveStream: boolean;
  createdTime: number;
};

/**
 * One person's view of a live stream or a recording, from the first status report until the report "LEFT".
 */
export type ClassViewRow = {
  id: number;
  classId: number;
  /** Null for a signed-out viewer. */
  userId: number | null;
  anonymousUserId: string | null;
  status: LiveStreamViewStatus;
  /** When the viewer began to watch, or to wait for the live stream. */
  viewedTime: number;
  /** When the viewer counts as gone. Each status report from the app postpones this time. */
  expiresTime: number;
};

export const createStreamingTables = () => ({
  classVideos: defineTable<ClassVideoRow>()("ClassVideo", { by: ["classId"] }),
  classComments: defineTable<ClassCommentRow>()("ClassComment", { order: "createdTime", by: ["classId"] }),
  classViews: defineTable<ClassViewRow>()("ClassView", {
    order: "viewedTime",
    by: ["classId", "userId", "anonymousUserId"],
  }),
});

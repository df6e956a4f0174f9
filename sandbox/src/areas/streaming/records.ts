import { defineTable } from "../../backend/table.ts";
import type { LiveStreamViewStatus } from "../../schema.generated.ts";

/** One part of a recording; the parts play in the order of their ids. */
export type ClassVideoRow = {
  id: number;
  classId: number;
  /** One of the sandbox's short films */
  film: string;
  /** Seconds */
  duration: number;
};

/** An entry of a class's chat: a text, a mood or a tip. */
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

/** What one person did on a class's stream or recording, from the first report until LEFT. */
export type ClassViewRow = {
  id: number;
  classId: number;
  /** Null for a signed-out viewer */
  userId: number | null;
  anonymousUserId: string | null;
  status: LiveStreamViewStatus;
  /** When the person began to watch, or to wait */
  viewedTime: number;
  /** The person counts as gone from then on, unless another report comes */
  expiresTime: number;
};

export const streamingTables = () => ({
  classVideos: defineTable<ClassVideoRow>()("ClassVideo", { by: ["classId"] }),
  classComments: defineTable<ClassCommentRow>()("ClassComment", { order: "createdTime", by: ["classId"] }),
  classViews: defineTable<ClassViewRow>()("ClassView", {
    order: "viewedTime",
    by: ["classId", "userId", "anonymousUserId"],
  }),
});

import { getFullname } from "@quorvale/core";
import type { VariablesOf } from "../../graphql";
import { isSameText } from "../../utilities/texts";
import type { ClassComment } from "./ClassChat.fragments";
import type { leaveCommentMutation } from "./comments/Comments.operations";

/**
 * A user who joined a live stream. `elapsedSeconds` is the second of the class at which they were first seen.
 */
export type JoinedUser = Pick<
  NonNullable<ClassComment["user"]>,
  "firstname" | "id" | "lastname" | "photo"
> & { elapsedSeconds: number };

export type ChatEntry = Pick<ClassComment, "elapsedSeconds" | "id" | "isDuringLiveStream"> &
  Partial<Pick<ClassComment, "comment" | "mood" | "tip">> & {
    isJoined?: boolean;
    user: (JoinedUser & { hasInstructorSubscription?: undefined }) | ClassComment["user"];
  };

export type Comments = readonly ClassComment[] | null | undefined;

const getEntrySecond = ({ elapsedSeconds }: Pick<ChatEntry, "elapsedSeconds">): number => elapsedSeconds ?? 0;

/**
 * Returns the second of the latest visible comment, or -1 if there is none. This changes less often than
 * `elapsedSeconds`, so the list re-renders less often. During a live stream, all comments are visible,
 * because the phones' clocks may differ.
 */
export const getLatestCommentSecond = (
  comments: Comments,
  elapsedSeconds: number | null,
  isLive: boolean,
): number => {
  let latest = -1;
  if (elapsedSeconds === null) return latest;
  for (const comment of comments ?? []) {
    const second = getEntrySecond(comment);
    if ((isLive || second <= elapsedSeconds) && second > latest) latest = second;
  }
  return latest;
};

const getJoinedEntry = (user: JoinedUser): ChatEntry => ({
  elapsedSeconds: user.elapsedSeconds,
  id: user.id,
  isDuringLiveStream: true,
  isJoined: true,
  user,
});

/**
 * Returns the comments up to `latestSecond` and the users who joined, latest first. In a recording, the order
 * depends on `elapsedSeconds`, not on when a comment was written.
 */
export const getChatEntries = (
  comments: Comments,
  latestSecond: number,
  joinedUsers: readonly JoinedUser[] | undefined,
): ChatEntry[] =>
  [
    ...(comments ?? []).filter((comment) => getEntrySecond(comment) <= latestSecond),
    ...(joinedUsers ?? []).map(getJoinedEntry),
  ].sort((first, second) => getEntrySecond(second) - getEntrySecond(first));

/** Formats a duration in minutes and seconds, such as "1:05". An hour becomes "60:00". */
export const formatElapsedTime = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, "0")}`;

export const getTipText = ({
  instructorName,
  tip: { amount, comment },
  user,
}: {
  instructorName: string;
  tip: NonNullable<ClassComment["tip"]>;
  user: ChatEntry["user"];
}): string => {
  const message = comment ? `"${comment}"` : "";
  return `${getFullname(user)} sent a $${(amount ?? 0).toFixed(2)} tip to ${instructorName} ${message}`;
};

const TOO_EARLY_ERRORS = ["Cannot comment before video starts", "elapsedSeconds is invalid"];

/** Returns a message that explains why the server rejected a comment. */
export const getCommentRejectionText = (reason: string, instructorName: string): string =>
  TOO_EARLY_ERRORS.some((text) => reason.includes(text))
    ? `${instructorName || "The instructor"} hasn’t started the class yet. Chat will become available once the class begins.`
    : "Something went wrong";

/**
 * Returns whether a chat entry is the one that the user has just sent. Moods are compared by id, because the
 * server fills in their text.
 */
export const isSentComment = (
  entry: ClassComment,
  sent: VariablesOf<typeof leaveCommentMutation>["input"],
  userId: number | null,
): boolean =>
  entry.user?.id === userId &&
  (sent.moodId == null ? isSameText(entry.comment, sent.comment ?? "") : entry.mood?.id === sent.moodId);

import { getFullname } from "@quorvale/core";
import type { VariablesOf } from "../../graphql";
import { isSameText } from "../../utilities/texts";
import type { ClassComment } from "./ClassChat.fragments";
import type { leaveCommentMutation } from "./comments/Comments.operations";

/** Somebody who came to a live stream, and the second at which they were first seen there. */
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

const getSecond = ({ elapsedSeconds }: Pick<ChatEntry, "elapsedSeconds">): number => elapsedSeconds ?? 0;

/**
 * The second of the latest comment up to the current one; -1 before the first. It stays the same from one comment to the
 * next, so that a list made with it isn't drawn again for each second. Live, every comment has been said, whatever second the
 * clocks of the phones make of it.
 */
export const getLatestCommentSecond = (
  comments: Comments,
  elapsedSeconds: number | null,
  isLive: boolean,
): number => {
  let latest = -1;
  if (elapsedSeconds === null) return latest;
  for (const comment of comments ?? []) {
    const second = getSecond(comment);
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
 * What was left up to a second of the class and the people who joined, the latest first. The server has the comments by
 * the time at which they were written; those of a recording's viewers belong among the others by their seconds.
 */
export const getChatEntries = (
  comments: Comments,
  latestSecond: number,
  joinedUsers: readonly JoinedUser[] | undefined,
): ChatEntry[] =>
  [
    ...(comments ?? []).filter((comment) => getSecond(comment) <= latestSecond),
    ...(joinedUsers ?? []).map(getJoinedEntry),
  ].sort((first, second) => getSecond(second) - getSecond(first));

/** "1:05". The minutes go on after an hour. */
export const getTimeText = (seconds: number): string =>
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

/** Why a comment wasn't taken. */
export const getRejectionText = (reason: string, instructorName: string): string =>
  TOO_EARLY_ERRORS.some((text) => reason.includes(text))
    ? `${instructorName || "The instructor"} hasn’t started the class yet. Chat will become available once the class begins.`
    : "Something went wrong";

/** Whether an entry of the chat holds what a person has said. The text of a mood is the server's. */
export const isSentComment = (
  entry: ClassComment,
  sent: VariablesOf<typeof leaveCommentMutation>["input"],
  userId: number | null,
): boolean =>
  entry.user?.id === userId &&
  (sent.moodId == null ? isSameText(entry.comment, sent.comment ?? "") : entry.mood?.id === sent.moodId);

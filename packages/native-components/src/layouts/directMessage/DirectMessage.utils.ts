import { findInstructorSubscription } from "../../utilities/plans";
import type { DirectMessageRecord, DirectMessagesFeed, OtherUser } from "./DirectMessage.operations";

/** A placeholder for a user who doesn't exist. */
export const UNKNOWN_USER: Partial<OtherUser> = {};

type Person = Pick<
  Partial<OtherUser>,
  "directMessageBlockedBy" | "directMessageReportedBy" | "firstname" | "instructorSubscriptions"
>;

type Participants = { authorizedUserId: number | null; user: Person };

/** Sorts the messages, newest first. Messages of the same second stay in the server's order. */
export const sortMessages = (feed: DirectMessagesFeed | undefined): DirectMessageRecord[] =>
  [...(feed?.directMessages ?? [])].sort(
    (first, second) => (second.createdTime ?? 0) - (first.createdTime ?? 0),
  );

/**
 * Returns whether the oldest loaded message from the other user is unread. If it is, older messages may be
 * unread as well. If not, the member has read all older ones.
 */
export const isOldestReceivedMessageUnseen = (
  messages: readonly DirectMessageRecord[],
  authorizedUserId: number | null,
): boolean => messages.findLast(({ sender }) => sender?.id !== authorizedUserId)?.seenTime === null;

/** Returns the ids of the other user's messages that the member hasn't read yet. */
export const getUnseenMessageIds = (
  messages: readonly DirectMessageRecord[],
  authorizedUserId: number | null,
): number[] =>
  messages
    .filter(({ seenTime, sender }) => seenTime === null && sender?.id !== authorizedUserId)
    .map(({ id }) => id);

/**
 * Returns when the other user subscribed to the signed-in instructor, in Unix seconds. Returns null if they
 * aren't a subscriber.
 */
export const getSubscribedTime = ({ authorizedUserId, user }: Participants): number | null =>
  findInstructorSubscription(authorizedUserId, user.instructorSubscriptions)?.subscribedAtTime ?? null;

/**
 * Returns why the two users can't message each other, or null if neither has blocked or reported the other.
 */
export const getBlockedText = ({ authorizedUserId, user }: Participants): string | null => {
  const { directMessageBlockedBy: blocker, directMessageReportedBy: reporter } = user;
  const name = user.firstname || "this person";
  if (blocker) {
    return blocker.id === authorizedUserId
      ? `You blocked ${name}. Unblock them to allow direct messaging`
      : `${blocker.firstname || "This person"} blocked you. You cannot direct message them`;
  }
  if (!reporter) return null;
  const reportText =
    reporter.id === authorizedUserId
      ? `You reported ${name}`
      : `${reporter.firstname || "This person"} reported you`;
  return `${reportText}. You cannot direct message them`;
};

type SheetOption = "Block" | "Cancel" | "Report" | "Unblock";

/** Returns the options for blocking or reporting the other user. "Cancel" comes last. */
export const getOptions = ({ authorizedUserId, user }: Participants): SheetOption[] => {
  const { directMessageBlockedBy: blocker, directMessageReportedBy: reporter } = user;
  const options: SheetOption[] = reporter ? [] : ["Report"];
  if (!blocker) options.push("Block");
  else if (blocker.id === authorizedUserId) options.push("Unblock");
  return [...options, "Cancel"];
};

import { findInstructorSubscription } from "../../utilities/plans";
import type { DirectMessageRecord, DirectMessagesFeed, OtherUser } from "./DirectMessage.operations";

/** The record of somebody who doesn't exist. */
export const UNKNOWN_USER: Partial<OtherUser> = {};

type Person = Pick<
  Partial<OtherUser>,
  "directMessageBlockedBy" | "directMessageReportedBy" | "firstname" | "instructorSubscriptions"
>;

type Participants = { authorizedUserId: number | null; user: Person };

/** The newest first. Those of one second stay as the server has them. */
export const sortMessages = (feed: DirectMessagesFeed | undefined): DirectMessageRecord[] =>
  [...(feed?.directMessages ?? [])].sort(
    (first, second) => (second.createdTime ?? 0) - (first.createdTime ?? 0),
  );

/** Whether the other's messages from before may be unread, too: people read a thread as a whole. */
export const isOldestReceivedUnseen = (
  messages: readonly DirectMessageRecord[],
  authorizedUserId: number | null,
): boolean => messages.findLast(({ sender }) => sender?.id !== authorizedUserId)?.seenTime === null;

/** What the other wrote and the member hasn't read. */
export const getUnseenIds = (
  messages: readonly DirectMessageRecord[],
  authorizedUserId: number | null,
): number[] =>
  messages
    .filter(({ seenTime, sender }) => seenTime === null && sender?.id !== authorizedUserId)
    .map(({ id }) => id);

/** Since when the other pays for the member's classes. */
export const getSubscribedTime = ({ authorizedUserId, user }: Participants): number | null =>
  findInstructorSubscription(authorizedUserId, user.instructorSubscriptions)?.subscribedAtTime ?? null;

/** Why the two can't write to each other; null when neither has blocked or reported the other. */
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

/** What the member can do about the other's messages. "Cancel" is the last one. */
export const getSheetOptions = ({ authorizedUserId, user }: Participants): SheetOption[] => {
  const { directMessageBlockedBy: blocker, directMessageReportedBy: reporter } = user;
  const options: SheetOption[] = reporter ? [] : ["Report"];
  if (!blocker) options.push("Block");
  else if (blocker.id === authorizedUserId) options.push("Unblock");
  return [...options, "Cancel"];
};

/*
 * Decides who can message whom, and stores, delivers and lists direct messages. A single message
 * passes the text check and `canMessage` before `deliverMessage` stores it, publishes it and
 * notifies the recipient. Messages to a class group take the same delivery path, but only blocks
 * and reports can stop them, not the recipient's settings. Storing does no checks of its own, so
 * callers have to do them first.
 */
import type { Backend, Tables } from "../../backend/backend.ts";
import type { Context } from "../../backend/context.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import { sortBy } from "../../backend/sorting.ts";
import type { ClassFormat, ClassMessageGroup, DirectMessagesFeedInput } from "../../schema.generated.ts";
import type { ClassRow } from "../classes/records.ts";
import {
  getClassStatus,
  isOutsideVenues,
  listAttendees,
  listClassReviews,
  listNoShows,
} from "../classes/rules.ts";
import { findFollow, findInstructorSubscription } from "../instructors/rules.ts";
import { listViewsByUser } from "../streaming/views.ts";
import type { ConversationRow, DirectMessageRow } from "./records.ts";
import { notify } from "./rules.ts";

type Class = Readonly<ClassRow>;
type DirectMessage = Readonly<DirectMessageRow>;

/**
 * Finds the conversation between two users. Returns undefined if both ids are the same. Otherwise, the search
 * would find any conversation of this user.
 */
const findConversation = (
  db: Tables,
  userId: number,
  otherId: number,
): Readonly<ConversationRow> | undefined =>
  userId === otherId
    ? undefined
    : db.conversations.findBy("userIds", userId).find(({ userIds }) => userIds.includes(otherId));

/**
 * Looks in one direction only: whether `userId` blocked `otherId`. Callers that care about both
 * directions go through `findBlocker`.
 */
const hasBlocked = (db: Tables, userId: number, otherId: number): boolean =>
  db.directMessageBlocks.findBy("blockerId", userId).some(({ blockedId }) => blockedId === otherId);

/**
 * Takes the same parameters as `hasBlocked`, because `findBlockerOrReporter` accepts either
 * function.
 */
const hasReported = (db: Tables, userId: number, otherId: number): boolean =>
  db.directMessageReports.findBy("reporterId", userId).some(({ reportedId }) => reportedId === otherId);

/**
 * Returns the id of the user who blocked or reported the other. If both did, this is `userId`. `hasActed` is
 * either `hasBlocked` or `hasReported`.
 */
const findBlockerOrReporter = (
  db: Tables,
  hasActed: typeof hasBlocked,
  userId: number,
  otherId: number,
): number | null => {
  if (hasActed(db, userId, otherId)) return userId;
  return hasActed(db, otherId, userId) ? otherId : null;
};

/**
 * Null means that neither user blocked the other. If only user 2 blocked user 1, the result is 2
 * for either order of the ids. If both did, the order decides: ids 1 and 2 give 1, ids 2 and 1
 * give 2.
 */
export const findBlocker = (db: Tables, userId: number, otherId: number): number | null =>
  findBlockerOrReporter(db, hasBlocked, userId, otherId);

export const findReporter = (db: Tables, userId: number, otherId: number): number | null =>
  findBlockerOrReporter(db, hasReported, userId, otherId);

/**
 * The order of the two ids doesn't matter here, since only the absence of a blocker and a reporter
 * counts.
 */
const canContactEachOther = (db: Tables, userId: number, otherId: number): boolean =>
  findBlocker(db, userId, otherId) === null && findReporter(db, userId, otherId) === null;

const hasWrittenTo = (db: Tables, senderId: number, recipientId: number): boolean => {
  const conversation = findConversation(db, senderId, recipientId);
  // Without a conversation, the lookup runs with `undefined` and relies on `findBy` finding no
  // messages for it. The sender check is needed because a conversation holds the messages of both
  // sides.
  return db.directMessages
    .findBy("conversationId", conversation?.id)
    .some((message) => message.senderId === senderId);
};

const hasTaught = ({ db, now }: Backend, instructorId: number, userId: number, format: ClassFormat) => {
  if (format === "LIVE_STREAM") {
    return listViewsByUser(db, userId).some(({ classId, viewedTime }) => {
      const row = db.classes.getOrThrow(classId);
      // A view counts if it began no later than the end of the stream. With an end at 1000, a view
      // at 1000 counts and one at 1001 doesn't. While the end is null, the view is compared with
      // its own time and always passes.
      const isLive = !row.isVideoUploaded && viewedTime <= (row.liveStreamEndTime ?? viewedTime);
      return row.instructorId === instructorId && isLive;
    });
  }
  const isOwn = (classId: number | null) => db.classes.get(classId)?.instructorId === instructorId;
  // A check-in is enough by itself. A booking only counts for a class outside the venues that has
  // begun and isn't cancelled, so a booking at a venue needs a check-in as well.
  return (
    db.checkins.findBy("userId", userId).some(({ classId }) => isOwn(classId)) ||
    db.bookings.findBy("userId", userId).some(({ classId }) => {
      const row = db.classes.getOrThrow(classId);
      const hasBegun = getClassStatus(row, now()) !== "BEFORE" && !row.isCancelled;
      return isOwn(classId) && isOutsideVenues(row) && hasBegun;
    })
  );
};

/**
 * Returns whether the sender can message the recipient. Instructors choose who can message them, and other
 * members accept messages from anybody. Nobody can message a user after one of the two blocked or reported
 * the other.
 */
export const canMessage = (backend: Backend, senderId: number, recipientId: number): boolean => {
  const { db } = backend;
  if (senderId === recipientId || !canContactEachOther(db, senderId, recipientId)) return false;
  // A recipient without an instructor record has no settings, and the next line then accepts the
  // message.
  const settings = db.instructors.get(recipientId)?.directMessageSettings;
  if (!settings || settings.includeEveryone) return true;
  // One enabled setting that fits the sender is enough. The recipient is the instructor in all
  // these lookups, so `hasWrittenTo` asks whether the instructor wrote to the sender. Having
  // written to the instructor doesn't help the sender.
  return (
    (settings.includeFollowers && findFollow(db, recipientId, senderId) !== undefined) ||
    (settings.includeSubscribers &&
      findInstructorSubscription(backend, recipientId, senderId) !== undefined) ||
    (settings.includeConversations && hasWrittenTo(db, recipientId, senderId)) ||
    (settings.includeInPersonAttendees && hasTaught(backend, recipientId, senderId, "IN_PERSON")) ||
    (settings.includeLiveStreamAttendees && hasTaught(backend, recipientId, senderId, "LIVE_STREAM"))
  );
};

/** Stores a message in the conversation between its sender and its recipient. */
export const storeMessage = (
  db: Tables,
  values: Omit<DirectMessageRow, "id" | "conversationId">,
): DirectMessage => {
  const { senderId, recipientId, createdTime: latestTime } = values;
  // The message needs the conversation's id, so a new conversation is inserted first with 0 as its
  // latest message, and the update below fills in the real one. The message stored last becomes
  // the latest whatever its `createdTime`, so messages have to be stored in time order.
  const { id: conversationId } =
    findConversation(db, senderId, recipientId) ??
    db.conversations.insert({ userIds: [senderId, recipientId], latestMessageId: 0, latestTime });
  const message = db.directMessages.insert({ ...values, conversationId });
  db.conversations.update(conversationId, { latestMessageId: message.id, latestTime });
  return message;
};

/**
 * Rejects texts that are empty or only whitespace. The trimmed text is just for this check, so "
 * Hi " is stored with its spaces.
 */
const requireText = (message: string) => {
  if (!message.trim()) rejectRequest("A message needs a text");
};

const deliverMessage = (
  backend: Backend,
  senderId: number,
  recipientId: number,
  message: string,
): DirectMessage => {
  const createdTime = backend.now();
  const sent = storeMessage(backend.db, { senderId, recipientId, message, createdTime, seenTime: null });
  // Publishing and notifying come after storing because both need the stored message with its id.
  backend.publish("directMessageSent", sent);
  notify(backend, recipientId, { field: "directMessage", id: sent.id });
  return sent;
};

export const sendMessage = (backend: Backend, senderId: number, recipientId: number, message: string) => {
  // Looks up the recipient first, so an unknown id fails before the other checks. The name is used
  // in the rejection.
  const { firstname } = backend.db.users.getOrThrow(recipientId);
  requireText(message);
  if (!canMessage(backend, senderId, recipientId)) rejectRequest(`You can't message ${firstname}`);
  return deliverMessage(backend, senderId, recipientId, message);
};

/**
 * The list can contain an id more than once, for example when a user gave two tips for the class.
 * The caller removes duplicates.
 */
const listRecipientIds = (context: Context, row: Class, group: ClassMessageGroup): number[] => {
  const { db, backend } = context;
  const { id } = row;
  // The entries are functions so that only the requested group is looked up.
  const groups: Record<ClassMessageGroup, () => number[]> = {
    ATTENDEES: () => listAttendees(backend, row).map((user) => user.id),
    NO_SHOWS: () => listNoShows(backend, row).map((user) => user.id),
    REVIEWS: () => listClassReviews(context, { classId: id }).map(({ userId }) => userId),
    TIPS: () => db.tips.findBy("classId", id).map(({ userId }) => userId),
  };
  return groups[group]();
};

/**
 * Sends a message to one of the class's groups, such as the no-shows. Skips a user if either side blocked or
 * reported the other.
 */
export const sendMessageToClassGroup = (
  context: Context,
  row: Class,
  instructorId: number,
  group: ClassMessageGroup,
  message: string,
): DirectMessage[] => {
  requireText(message);
  // The set gives each user one message: ids 4, 7, 4 become 4, 7. The instructor is dropped too,
  // and if nobody remains, the result is an empty list.
  return [...new Set(listRecipientIds(context, row, group))]
    .filter((id) => id !== instructorId && canContactEachOther(context.db, instructorId, id))
    .map((id) => deliverMessage(context.backend, instructorId, id, message));
};

/** Returns the signed-in user's messages that match the input, newest first. */
export const listMessages = (
  db: Tables,
  viewerId: number,
  { userId, excludeSeen, showOnePerUser }: DirectMessagesFeedInput,
): DirectMessage[] => {
  // Null and undefined both mean all conversations of the viewer. With a `userId`, the list has
  // one conversation, or none if the two never wrote to each other.
  const conversations =
    userId == null
      ? db.conversations.findBy("userIds", viewerId)
      : [findConversation(db, viewerId, userId) ?? []].flat();
  const messages = conversations.flatMap(({ id }) => {
    // `excludeSeen` also drops messages that the viewer sent. It applies before `slice(-1)`, which
    // relies on the oldest message coming first. If an unseen message is followed by the viewer's
    // reply, `showOnePerUser` gives the reply, but together with `excludeSeen` it gives the unseen
    // message.
    const wanted = db.directMessages
      .findBy("conversationId", id)
      .filter(({ recipientId, seenTime }) => !excludeSeen || (recipientId === viewerId && seenTime === null));
    return showOnePerUser ? wanted.slice(-1) : wanted;
  });
  // The messages are still grouped by conversation at this point. The id settles the order of
  // messages with the same time.
  return sortBy(messages, [
    { value: ({ createdTime }) => createdTime, isDescending: true },
    { value: ({ id }) => id, isDescending: true },
  ]);
};

import { createRandom } from "../../backend/random.ts";
import type { SeedContext } from "../../backend/seedContext.ts";
import { sortById } from "../../backend/sorting.ts";
import { hour, minute } from "../../backend/time.ts";
import type { FriendRequestStatus } from "../../schema.generated.ts";
import { getDemoUserId, isDemoUser } from "../accounts/demoAccounts.ts";
import { areFriends, canViewFeedItem, listFriendIds } from "./rules.ts";

export const seedFriendships = ({ db, random, scaleCount, pickRecentTime }: SeedContext) => {
  const userIds = db.users.all().map(({ id }) => id);
  const newcomerId = getDemoUserId("newcomer");
  const addedPairs = new Set<string>();

  const addFriendship = (one: number, other: number) => {
    const pair = `${Math.min(one, other)} ${Math.max(one, other)}`;
    if (one === other || addedPairs.has(pair)) return;
    addedPairs.add(pair);
    db.friendships.insert({ userIds: [one, other], createdTime: pickRecentTime(700) });
  };

  for (const id of userIds) {
    if (id === newcomerId) continue;
    // Users only have friends with similar ids, so that two friends usually have other friends in common.
    const circle = userIds.slice(Math.max(id - 15, newcomerId), id + 15);
    for (const friendId of random.sample(circle, random.integer(2, 7))) addFriendship(id, friendId);
  }
  for (const user of db.users.all()) {
    if (!user.fbid) continue;
    const friendIds = db.friendships.findBy("userIds", user.id).flatMap(({ userIds: pair }) => pair);
    const facebookFriendIds = friendIds.filter((id) => id !== user.id && db.users.get(id)?.fbid);
    db.users.update(user.id, { facebookFriendIds });
  }

  const strangers = random.sample(userIds.slice(40), scaleCount(120));
  const addFriendRequest = (senderId: number, recipientId: number, status: FriendRequestStatus) => {
    if (areFriends(db, senderId, recipientId) !== (status === "ACCEPTED")) return;
    db.friendRequests.insert({ senderId, recipientId, status, createdTime: pickRecentTime(20) });
  };
  const statuses: FriendRequestStatus[] = ["PENDING", "PENDING", "DECLINED", "CANCELLED"];
  for (const account of ["member", "manager", "instructor"] as const) {
    const id = getDemoUserId(account);
    const [friendId = 0, otherFriendId = 0] = listFriendIds(db, id);
    addFriendRequest(friendId, id, "ACCEPTED");
    addFriendRequest(id, otherFriendId, "ACCEPTED");
    for (const status of statuses) {
      addFriendRequest(strangers.pop() ?? 0, id, status);
      addFriendRequest(id, strangers.pop() ?? 0, status);
    }
  }
  while (strangers.length > 1)
    addFriendRequest(strangers.pop() ?? 0, strangers.pop() ?? 0, random.pick(statuses));
};

const commentTexts = [
  "Nice one!",
  "So proud of you",
  "Take me with you next time",
  "How was it?",
  "You make me want to get up from my desk",
  "Was it as hard as it looks?",
  "See you there on Thursday?",
  "Legend",
];

const shareTexts = ["Who is coming with me?", "This one is great, trust me.", "Save me a spot!", null];

/** Only feed entries from the last few days get high fives and comments. */
const activeFeedDays = 7;

/** Adds the feed entries for check-ins and shared classes, with high fives and comments from friends. */
export const seedFeed = ({ db, now, random, scaleCount, getTimeOnDay, pickRecentTime }: SeedContext) => {
  const common = { shareId: null, checkinId: null, gymId: null, isReported: false };
  const upcomingClasses = db.classes
    .all({ from: getTimeOnDay(2), to: getTimeOnDay(10) })
    .filter(({ isCancelled, instructorId }) => !isCancelled && instructorId !== null);
  const sharerIds = [
    ...random.sample(listFriendIds(db, getDemoUserId("member")), 3),
    ...random.sample(db.users.all(), scaleCount(40)).map(({ id }) => id),
  ].filter((id) => !isDemoUser(id));
  for (const sharerId of sharerIds) {
    const classId = random.pick(upcomingClasses).id;
    const { id: shareId } = db.shares.insert({ sharerId, classId, comment: random.pick(shareTexts) });
    db.feedItems.insert({ ...common, shareId, userId: sharerId, createdTime: pickRecentTime(3) });
  }
  for (const { id: checkinId, userId, gymId, enteredTime } of sortById(db.checkins.all())) {
    db.feedItems.insert({ ...common, checkinId, userId, gymId, createdTime: enteredTime + hour });
  }

  for (const feedItem of sortById(db.feedItems.all({ from: getTimeOnDay(-activeFeedDays) }))) {
    const { id: feedItemId, userId: ownerId, createdTime } = feedItem;
    const random = createRandom(`reactions to feed entry ${feedItemId}`);
    const friendIds = listFriendIds(db, ownerId).filter(
      (id) => !isDemoUser(id) && canViewFeedItem(db, id, feedItem),
    );
    for (const userId of random.sample(friendIds, random.integer(0, 4))) {
      db.highFives.insert({ feedItemId, userId });
    }
    if (!random.chance(0.4)) continue;
    for (const userId of random.sample(friendIds, random.integer(1, 3))) {
      db.feedItemComments.insert({
        feedItemId,
        userId,
        comment: random.pick(commentTexts),
        createdTime: Math.min(createdTime + random.integer(1, 120) * minute, now),
      });
    }
  }
};

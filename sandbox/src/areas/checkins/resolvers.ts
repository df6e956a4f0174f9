import { type Context, requireViewer } from "../../backend/context.ts";
import type { SubscriptionFilters } from "../../backend/events.ts";
import { filterAndPaginate } from "../../backend/pagination.ts";
import { storePhoto } from "../../backend/photos.ts";
import { rejectAsForbidden } from "../../backend/rejections.ts";
import type { Resolvers } from "../../schema.generated.ts";
import { canViewCheckin, getCheckinPrivacy } from "../social/rules.ts";
import type { CheckinRow } from "./records.ts";
import {
  checkIn,
  countRemainingBuddyPasses,
  listReceivedBuddyPasses,
  publishCheckin,
  requireTaggableUserIds,
  sendBuddyPass,
  setCheckinPrivacy,
  updateCheckin,
} from "./rules.ts";

const requireOwnCheckin = (context: Context, id: number) => {
  const checkin = context.db.checkins.getOrThrow(id);
  return checkin.userId === requireViewer(context).id ? checkin : rejectAsForbidden();
};

export const resolvers: Resolvers = {
  Query: {
    /** Returns check-ins, newest first. Only the member who checked in can see unpublished ones. */
    checkinsFeed(_, { input: { isMine, isPublished } }, { db, viewer }) {
      const checkins = isMine
        ? db.checkins.findBy("userId", viewer?.id).reverse()
        : db.checkins.iterate({ isDescending: true });
      const isWanted = (checkin: Readonly<CheckinRow>) =>
        (isPublished == null || checkin.isPublished === isPublished) &&
        canViewCheckin(db, viewer?.id, checkin);
      return { checkins: filterAndPaginate(checkins, isWanted, {}).items };
    },
    moods: (_, _args, { db }) => db.moods.all(),
  },

  Mutation: {
    checkin: (_, { input }, context) => checkIn(context.backend, requireViewer(context), input),
    publishCheckin: (_, { input: { id } }, context) =>
      publishCheckin(context.backend, requireOwnCheckin(context, id)),
    updateCheckinActivities(_, { input: { id, activityIds } }, context) {
      for (const activityId of activityIds) context.db.activities.getOrThrow(activityId);
      return updateCheckin(context.backend, requireOwnCheckin(context, id), {
        activityIds: [...new Set(activityIds)],
      });
    },
    updateCheckinComment: (_, { input: { id, comment = null } }, context) =>
      updateCheckin(context.backend, requireOwnCheckin(context, id), { comment }),
    updateCheckinMood(_, { input: { id, moodId = null } }, context) {
      if (moodId !== null) context.db.moods.getOrThrow(moodId);
      return updateCheckin(context.backend, requireOwnCheckin(context, id), { moodId });
    },
    updateCheckinPrivacy: (_, { input: { id, isPrivate } }, context) =>
      setCheckinPrivacy(context.backend, requireOwnCheckin(context, id), isPrivate),
    updateCheckinTaggedUsers(_, { input: { id, userIds } }, context) {
      const checkin = requireOwnCheckin(context, id);
      const taggedUserIds = requireTaggableUserIds(context.db, checkin, userIds);
      return updateCheckin(context.backend, checkin, { taggedUserIds });
    },
    uploadCheckinPhoto(_, { input: { id, photo } }, context) {
      const checkin = requireOwnCheckin(context, id);
      return updateCheckin(context.backend, checkin, {
        photos: photo ? [storePhoto(context.backend, photo)] : [],
      });
    },
    sendBuddyPass: (_, { input }, context) =>
      sendBuddyPass(context.backend, requireViewer(context), input.phoneNumber),
  },

  Checkin: {
    isPrivate: ({ privacy }) => privacy === "ONLY_ME",
    privacy: (checkin, _, { db }) => getCheckinPrivacy(db, checkin),
  },

  Mood: {
    totalCheckins: ({ id }, { input: { gymId } }, { db }) =>
      db.checkins.findBy("gymId", gymId).filter(({ moodId }) => moodId === id).length,
  },

  User: {
    totalCheckins: ({ id }, _, { db }) => db.checkins.findBy("userId", id).length,
    receivedBuddyPasses: (user, _, { db, viewer }) =>
      viewer?.id === user.id ? listReceivedBuddyPasses(db, user) : null,
    remainingBuddyPassCount: ({ id }, _, { backend, viewer }) =>
      viewer?.id === id ? countRemainingBuddyPasses(backend, id) : null,
  },
};

export const subscriptionFilters: SubscriptionFilters = {
  newCheckin: ({ userId }, _args, { viewer }) => userId === viewer?.id,
  buddyPassSent: ({ id }, _args, { viewer }) => id === viewer?.id,
};

import type { Resolvers } from "../../schema.generated.ts";
import { type Context, needViewer } from "../../world/context.ts";
import type { Receivers } from "../../world/events.ts";
import { findPage } from "../../world/page.ts";
import { storePhoto } from "../../world/photos.ts";
import { notAllowed } from "../../world/refusals.ts";
import { maySeeCheckin } from "../social/rules.ts";
import type { CheckinRow } from "./records.ts";
import {
  changeCheckin,
  checkIn,
  countRemainingBuddyPasses,
  listReceivedBuddyPasses,
  needCompanions,
  publishCheckin,
  sendBuddyPass,
  setPrivacy,
} from "./rules.ts";

const needOwnCheckin = (context: Context, id: number) => {
  const checkin = context.db.checkins.need(id);
  return checkin.userId === needViewer(context).id ? checkin : notAllowed();
};

export const resolvers: Resolvers = {
  Query: {
    /** The newest first. Nobody sees what another member hasn't published. */
    checkinsFeed(_, { input: { isMine, isPublished } }, { db, viewer }) {
      const checkins = isMine
        ? db.checkins.by("userId", viewer?.id).reverse()
        : db.checkins.walk({ isDescending: true });
      const isWanted = (checkin: Readonly<CheckinRow>) =>
        (isPublished == null || checkin.isPublished === isPublished) &&
        maySeeCheckin(db, viewer?.id, checkin);
      return { checkins: findPage(checkins, isWanted, {}).items };
    },
    moods: (_, _args, { db }) => db.moods.all(),
  },

  Mutation: {
    checkin: (_, { input }, context) => checkIn(context.world, needViewer(context), input),
    publishCheckin: (_, { input: { id } }, context) =>
      publishCheckin(context.world, needOwnCheckin(context, id)),
    updateCheckinActivities(_, { input: { id, activityIds } }, context) {
      for (const activityId of activityIds) context.db.activities.need(activityId);
      return changeCheckin(context.world, needOwnCheckin(context, id), {
        activityIds: [...new Set(activityIds)],
      });
    },
    updateCheckinComment: (_, { input: { id, comment = null } }, context) =>
      changeCheckin(context.world, needOwnCheckin(context, id), { comment }),
    updateCheckinMood(_, { input: { id, moodId = null } }, context) {
      if (moodId !== null) context.db.moods.need(moodId);
      return changeCheckin(context.world, needOwnCheckin(context, id), { moodId });
    },
    updateCheckinPrivacy: (_, { input: { id, isPrivate } }, context) =>
      setPrivacy(context.world, needOwnCheckin(context, id), isPrivate),
    updateCheckinTaggedUsers(_, { input: { id, userIds } }, context) {
      const checkin = needOwnCheckin(context, id);
      const taggedUserIds = needCompanions(context.db, checkin, userIds);
      return changeCheckin(context.world, checkin, { taggedUserIds });
    },
    uploadCheckinPhoto(_, { input: { id, photo } }, context) {
      const checkin = needOwnCheckin(context, id);
      return changeCheckin(context.world, checkin, {
        photos: photo ? [storePhoto(context.world, photo)] : [],
      });
    },
    sendBuddyPass: (_, { input }, context) =>
      sendBuddyPass(context.world, needViewer(context), input.phoneNumber),
  },

  Checkin: {
    isPrivate: ({ privacy }) => privacy === "ONLY_ME",
  },

  Mood: {
    totalCheckins: ({ id }, { input: { gymId } }, { db }) =>
      db.checkins.by("gymId", gymId).filter(({ moodId }) => moodId === id).length,
  },

  User: {
    totalCheckins: ({ id }, _, { db }) => db.checkins.by("userId", id).length,
    receivedBuddyPasses: (user, _, { db, viewer }) =>
      viewer?.id === user.id ? listReceivedBuddyPasses(db, user) : null,
    remainingBuddyPassCount: ({ id }, _, { world, viewer }) =>
      viewer?.id === id ? countRemainingBuddyPasses(world, id) : null,
  },
};

export const receivers: Receivers = {
  newCheckin: ({ userId }, _args, { viewer }) => userId === viewer?.id,
  buddyPassSent: ({ id }, _args, { viewer }) => id === viewer?.id,
};

import { randomUUID } from "node:crypto";
import type { Resolvers } from "../../schema.generated.ts";
import { type Context, needViewer } from "../../world/context.ts";
import type { Receivers } from "../../world/events.ts";
import { page } from "../../world/page.ts";
import { photoAddress } from "../../world/photos.ts";
import { refuse } from "../../world/refusals.ts";
import { isLiveNow, needOwnClass } from "../classes/rules.ts";
import { findSubscription } from "../instructors/rules.ts";
import { comment, createStream, endStream, reportView } from "./rules.ts";
import { listAudience, listPeople, listViewsOf } from "./views.ts";

const setVideosPublic = (context: Context, classId: number, isVideoPublic: boolean) =>
  context.db.classes.update(needOwnClass(context, classId).id, { isVideoPublic });

export const resolvers: Resolvers = {
  Query: {
    classViewersFeed(_, { input }, context) {
      const { db } = context;
      const views = listViewsOf(db, needOwnClass(context, input.classId)).reverse();
      const { items, total } = page(listPeople(db, views), input);
      const viewers = items.map((user) => ({
        id: user.id,
        user,
        views: views.filter(({ userId }) => userId === user.id),
      }));
      return { viewers, total };
    },
  },

  Mutation: {
    createLiveStream(_, { input: { classId } }, context) {
      const row = needOwnClass(context, classId);
      createStream(context.world, row);
      return row;
    },
    endLiveStream(_, { input: { classId } }, context) {
      const row = needOwnClass(context, classId);
      if (row.liveStreamStartTime === null) refuse("This class is not on air");
      if (isLiveNow(row)) endStream(context.world, row);
      return row;
    },
    setVideoViewStatus(_, { input }, { db, world, viewer }) {
      const row = db.classes.need(input.classId);
      const guest = { userId: null, anonymousUserId: input.anonymousUserId ?? null };
      // Whoever has signed in meanwhile doesn't watch as a guest any more.
      if (viewer && guest.anonymousUserId) reportView(world, row, guest, "LEFT");
      const anonymousUserId = viewer ? null : (guest.anonymousUserId ?? randomUUID());
      reportView(world, row, { userId: viewer?.id ?? null, anonymousUserId }, input.status);
      return { class: row, anonymousUserId };
    },
    leaveCommentOnVideo(_, { input }, context) {
      const row = context.db.classes.need(input.id);
      comment(context.world, row, needViewer(context).id, input);
      return row;
    },
    markClassVideosAsPublic: (_, { input }, context) => setVideosPublic(context, input.id, true),
    markClassVideosAsPrivate: (_, { input }, context) => setVideosPublic(context, input.id, false),
  },

  Class: {
    isLiveStream: ({ format }) => format === "LIVE_STREAM",
    isLiveNow,
    liveStreamURL: (row, _, { apiUrl }) => (isLiveNow(row) ? `${apiUrl}/films/live/${row.id}.m3u8` : null),
    streamKey: ({ instructorId, streamKey }, _, { viewer }) =>
      viewer?.id === instructorId ? streamKey : null,
    liveStreamWaiters: (row, _, { db, world }) => listPeople(db, listAudience(world, row, "WAITING")),
    liveStreamWaitersTotal: (row, _, { world }) => listAudience(world, row, "WAITING").length,
    liveStreamCurrentViewers: (row, _, { db, world }) => listPeople(db, listAudience(world, row, "WATCHING")),
    liveStreamCurrentViewersTotal: (row, _, { world }) => listAudience(world, row, "WATCHING").length,
    videos: ({ id, isActive }, _, { db }) => (isActive ? db.classVideos.by("classId", id) : []),
    comments: ({ id }, _, { db }) => db.classComments.by("classId", id).reverse(),
  },

  ClassVideo: {
    url({ classId, film }, _, { db, world, viewer, apiUrl }) {
      const { instructorId } = db.classes.need(classId);
      if (instructorId === null || !viewer) return null;
      const mayWatch = viewer.id === instructorId || findSubscription(world, instructorId, viewer.id);
      return mayWatch ? `${apiUrl}/films/${film}.mp4` : null;
    },
    thumbnailURL: ({ classId, film }) => photoAddress("classes", `${classId}-${film}`),
  },
};

export const receivers: Receivers = {
  liveStreamStatusUpdated: ({ id }, { input }) => id === input.classId,
  classComment: ({ id }, { input }) => id === input.classId,
};

/*
 * Answers the GraphQL fields and mutations for live streams, recordings and class chats, and
 * decides who gets to see what. Mutations look up the class first and leave changes to the
 * functions in rules.ts, which write the tables and publish events. Reads go through views.ts,
 * where expired views and the instructor's own views are dropped. The filters at the end decide
 * which subscribers receive a published class row.
 */
import { randomUUID } from "node:crypto";
import { type Context, requireViewer } from "../../backend/context.ts";
import type { SubscriptionFilters } from "../../backend/events.ts";
import { paginate } from "../../backend/pagination.ts";
import { getPhotoUrl } from "../../backend/photos.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import type { Resolvers } from "../../schema.generated.ts";
import { isLiveNow, requireOwnClass } from "../classes/rules.ts";
import { findInstructorSubscription } from "../instructors/rules.ts";
import { addClassComment, endStream, goLive, recordViewStatus } from "./rules.ts";
import { listCurrentViews, listViewers, listViewsOfClass } from "./views.ts";

/**
 * Both mutations for a recording's visibility pass through here, so the ownership check comes
 * before the update in either case.
 */
const setVideosPublic = (context: Context, classId: number, isVideoPublic: boolean) =>
  context.db.classes.update(requireOwnClass(context, classId).id, { isVideoPublic });

export const resolvers: Resolvers = {
  Query: {
    classViewersFeed(_, { input }, context) {
      const { db } = context;
      // Reversed to put the latest view first. `listViewers` keeps the order in which it meets
      // users, so the pages run from the most recent viewer to the earliest, and `total` counts
      // people rather than views.
      const views = listViewsOfClass(db, requireOwnClass(context, input.classId)).reverse();
      const { items, total } = paginate(listViewers(db, views), input);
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
      const row = requireOwnClass(context, classId);
      goLive(context.backend, row);
      return row;
    },
    endLiveStream(_, { input: { classId } }, context) {
      const row = requireOwnClass(context, classId);
      if (row.liveStreamStartTime === null) rejectRequest("This class is not on air");
      // For a stream that is no longer live, nothing happens. A second `endStream` would insert
      // the parts of the recording again and announce the end twice.
      if (isLiveNow(row)) endStream(context.backend, row);
      return row;
    },
    setVideoViewStatus(_, { input }, { db, backend, viewer }) {
      const row = db.classes.getOrThrow(input.classId);
      const guest = { userId: null, anonymousUserId: input.anonymousUserId ?? null };
      // A guest may sign in while watching. This ends the guest's view, so that the same person isn't counted
      // twice.
      if (viewer && guest.anonymousUserId) recordViewStatus(backend, row, guest, "LEFT");
      // A guest without an id gets a new one, and the answer carries it back. The app has to send
      // it with the next report; otherwise that report matches no earlier view and counts as
      // another person.
      const anonymousUserId = viewer ? null : (guest.anonymousUserId ?? randomUUID());
      recordViewStatus(backend, row, { userId: viewer?.id ?? null, anonymousUserId }, input.status);
      return { class: row, anonymousUserId };
    },
    leaveCommentOnVideo(_, { input }, context) {
      const row = context.db.classes.getOrThrow(input.id);
      addClassComment(context.backend, row, requireViewer(context).id, input);
      return row;
    },
    markClassVideosAsPublic: (_, { input }, context) => setVideosPublic(context, input.id, true),
    markClassVideosAsPrivate: (_, { input }, context) => setVideosPublic(context, input.id, false),
  },

  Class: {
    isLiveStream: ({ format }) => format === "LIVE_STREAM",
    isLiveNow,
    liveStreamURL: (row, _, { apiUrl }) => (isLiveNow(row) ? `${apiUrl}/films/live/${row.id}.m3u8` : null),
    // Other viewers, including subscribers to status updates, get null, because the key belongs to
    // the instructor alone.
    streamKey: ({ instructorId, streamKey }, _, { viewer }) =>
      viewer?.id === instructorId ? streamKey : null,
    liveStreamWaiters: (row, _, { db, backend }) =>
      listViewers(db, listCurrentViews(backend, row, "WAITING")),
    // Can exceed the length of `liveStreamWaiters`: with one member and one guest waiting, the
    // total is 2 but the list holds just the member.
    liveStreamWaitersTotal: (row, _, { backend }) => listCurrentViews(backend, row, "WAITING").length,
    liveStreamCurrentViewers: (row, _, { db, backend }) =>
      listViewers(db, listCurrentViews(backend, row, "WATCHING")),
    liveStreamCurrentViewersTotal: (row, _, { backend }) => listCurrentViews(backend, row, "WATCHING").length,
    videos: ({ id, isActive }, _, { db }) => (isActive ? db.classVideos.findBy("classId", id) : []),
    comments: ({ id }, _, { db }) => db.classComments.findBy("classId", id).reverse(),
  },

  ClassVideo: {
    // The list of parts is readable without a subscription; the address of the film is what is
    // held back. Guests get null, as does everyone if the class has no instructor.
    url({ classId, film }, _, { db, backend, viewer, apiUrl }) {
      const { instructorId } = db.classes.getOrThrow(classId);
      if (instructorId === null || !viewer) return null;
      const canWatch =
        viewer.id === instructorId || findInstructorSubscription(backend, instructorId, viewer.id);
      return canWatch ? `${apiUrl}/films/${film}.mp4` : null;
    },
    thumbnailURL: ({ classId, film }) => getPhotoUrl("classes", `${classId}-${film}`),
  },
};

/**
 * `id` is that of the published class and `input` is what the subscriber asked for.
 */
export const subscriptionFilters: SubscriptionFilters = {
  liveStreamStatusUpdated: ({ id }, { input }) => id === input.classId,
  classComment: ({ id }, { input }) => id === input.classId,
};

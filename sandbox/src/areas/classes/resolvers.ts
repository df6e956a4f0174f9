import { getAverageRating } from "../../backend/averageRating.ts";
import { type Context, requireViewer } from "../../backend/context.ts";
import { getDistance } from "../../backend/distance.ts";
import type { SubscriptionFilters } from "../../backend/events.ts";
import { paginate } from "../../backend/pagination.ts";
import { rejectAsForbidden } from "../../backend/rejections.ts";
import { sortBy } from "../../backend/sorting.ts";
import { hour } from "../../backend/time.ts";
import type { Resolvers } from "../../schema.generated.ts";
import { doesNameMatch } from "../accounts/rules.ts";
import { findBooking } from "../booking/rules.ts";
import { listViewers, listViewsOfClass } from "../streaming/views.ts";
import { listClasses } from "./listing.ts";
import {
  findClassReview,
  getClassStatus,
  listBookedUsers,
  listCheckedInUsers,
  listClassReviews,
  listNoShows,
  requireOwnClass,
  reviewClass,
} from "./rules.ts";
import {
  cancelClass,
  cancelSeries,
  createClass,
  createClassDetail,
  createClassSchedule,
  deleteClass,
  deleteClassDetail,
  requireOwnClassDetail,
  updateClass,
  updateClassDetail,
} from "./scheduling.ts";

const setQuickPick = (context: Context, activityId: number, isQuickPick: boolean) => {
  const { db } = context;
  const { id, quickPickIds } = requireViewer(context);
  const activity = db.activities.getOrThrow(activityId);
  const others = quickPickIds.filter((pickId) => pickId !== activityId);
  db.users.update(id, { quickPickIds: isQuickPick ? [...others, activityId] : others });
  return activity;
};

const defaultNoRefundHours = 8;

export const resolvers: Resolvers = {
  Query: {
    class: (_, { input }, { db }) => db.classes.getOrThrow(input.id),
    classesFeed(_, { input }, context) {
      const found = listClasses(context, input);
      return {
        get classes() {
          return found.items;
        },
        get total() {
          return found.total;
        },
      };
    },
    classReviewsFeed(_, { input }, context) {
      const { items: classReviews, total } = paginate(listClassReviews(context, input), input);
      return { classReviews, total };
    },
    classScheduledAttendeesFeed(_, { input }, { db }) {
      const row = db.classes.getOrThrow(input.classId);
      const viewers = new Set(
        input.includeViewers === false ? listViewers(db, listViewsOfClass(db, row)) : [],
      );
      const users = listBookedUsers(db, row).filter((user) => !viewers.has(user));
      const { items, total } = paginate(users, input);
      return { scheduledAttendees: items.map((user) => ({ id: user.id, user })), total };
    },
    classNoShowsFeed: (_, { input }, context) => ({
      total: listNoShows(context.backend, requireOwnClass(context, input.classId)).length,
    }),
    classDetail: (_, { input }, context) => requireOwnClassDetail(context, input.id),
    classDetails(_, _args, { db, viewer }) {
      const details = db.classDetails.findBy("instructorId", viewer?.id);
      // The API may return null instead of an empty list. Null is used here to test that the app can handle
      // it.
      return details.length > 0 ? details : null;
    },
    activity: (_, { input }, { db }) => db.activities.getOrThrow(input.id),
    activities: (_, _args, { db }) => db.activities.all(),
    googlePlace: (_, { input }, { db }) => db.googlePlaces.getOrThrow(input.googlePlaceId),
    googlePlaces(_, { input: { search, lat = null, long = null } }, { db }) {
      const position = { latitude: lat, longitude: long };
      const places = db.googlePlaces
        .all()
        .filter(({ name, address, city }) => doesNameMatch(`${name} ${address} ${city}`, search));
      return sortBy(places, [
        { value: (place) => getDistance(position, { latitude: place.lat, longitude: place.long }) },
      ]);
    },
  },

  Mutation: {
    createClass: (_, { input }, context) => createClass(context, input),
    createClassSchedule: (_, { input }, context) => createClassSchedule(context, input),
    updateClass: (_, { input }, context) =>
      updateClass(context.backend, requireOwnClass(context, input.id), input),
    cancelClass(_, { input }, context) {
      const row = requireOwnClass(context, input.id);
      cancelClass(context.backend, row, input.note);
      return row;
    },
    cancelClassRepeatRule(_, { input }, context) {
      const { db, backend } = context;
      const rule = db.repeatRules.getOrThrow(input.id);
      if (db.classSchedules.getOrThrow(rule.classScheduleId).instructorId !== requireViewer(context).id)
        rejectAsForbidden();
      cancelSeries(backend, rule.id, input);
      return rule;
    },
    deleteClass(_, { input }, context) {
      const row = requireOwnClass(context, input.id);
      deleteClass(context.backend, row);
      return row;
    },
    createClassDetail: (_, { input }, context) => createClassDetail(context, input),
    updateClassDetail: (_, { input }, context) => updateClassDetail(context, input),
    deleteClassDetail: (_, { input }, context) =>
      deleteClassDetail(context.backend, requireOwnClassDetail(context, input.id)),
    leaveClassReview(_, { input }, context) {
      const row = context.db.classes.getOrThrow(input.classId);
      reviewClass(context.backend, row, requireViewer(context).id, input);
      return row;
    },
    addActivityToQuickPicks: (_, { activityId }, context) => setQuickPick(context, activityId, true),
    removeActivityFromQuickPicks: (_, { activityId }, context) => setQuickPick(context, activityId, false),
  },

  Class: {
    image: ({ id, photo }) => (photo === null ? null : { id, url: photo }),
    instructor2: ({ instructorId }, _, { db }) => db.instructors.get(instructorId) ?? null,
    status: (row, _, { backend }) => getClassStatus(row, backend.now()),
    dropInProduct: ({ id, dropInPrice }) =>
      dropInPrice === null ? null : { id, primaryPrice: { id, unitAmount: dropInPrice } },
    refundEndTime({ startTime, instructorId }, _, { db }) {
      const hours = db.instructors.get(instructorId)?.noRefundWindowHours ?? defaultNoRefundHours;
      return startTime - hours * hour;
    },
    usedCapacity: ({ id }, _, { db }) => db.bookings.findBy("classId", id).length,
    scheduledAttendees: (row, _, { db }) => listBookedUsers(db, row),
    attendees: (row, _, { db }) => listCheckedInUsers(db, row),
    isAttending: ({ id }, _, { db, viewer }) => findBooking(db, id, viewer?.id) !== undefined,
    calendarEventId: ({ id }, _, { db, viewer }) => findBooking(db, id, viewer?.id)?.calendarEventId ?? null,
    isStarred: ({ id }, _, { db, viewer }) =>
      db.starredClasses.findBy("userId", viewer?.id).some(({ classId }) => classId === id),
    rating: ({ id }, _, { db }) =>
      getAverageRating(db.classReviews.findBy("classId", id).map(({ rating }) => rating)),
    hasReviewed: ({ id }, _, { db, viewer }) => findClassReview(db, id, viewer?.id) !== undefined,
    review({ id }, _, { db, viewer }) {
      const own = findClassReview(db, id, viewer?.id);
      return own && !own.isDismissal ? own : null;
    },
  },

  Activity: {
    isQuickPick: ({ id }, _, { viewer }) => viewer?.quickPickIds.includes(id) ?? false,
    totalCheckins: ({ id }, { input: { gymId } }, { db }) =>
      db.checkins.findBy("gymId", gymId).filter(({ activityIds }) => activityIds.includes(id)).length,
  },
};

export const subscriptionFilters: SubscriptionFilters = {
  classAdded: ({ instructorId }, _args, { viewer }) => instructorId === viewer?.id,
  classOver: () => true,
  classScheduledAttendeesUpdated: () => true,
};

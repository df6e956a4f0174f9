import type { Resolvers } from "../../schema.generated.ts";
import { type Context, needViewer } from "../../world/context.ts";
import type { Receivers } from "../../world/events.ts";
import { page } from "../../world/page.ts";
import { notAllowed, notFound, refuse } from "../../world/refusals.ts";
import { sortBy } from "../../world/sorting.ts";
import { listUsers } from "../accounts/rules.ts";
import { isRunning } from "../booking/payments.ts";
import type { InstructorRow } from "./records.ts";
import {
  buySubscription,
  changePrice,
  createPayoutLink,
  createProduct,
  findFollow,
  findSubscription,
  follow,
  getRating,
  listInstructors,
  needInstructor,
  setCancellation,
  unfollow,
} from "./rules.ts";

/** Changes the signed-in instructor and answers the user. */
const change = (context: Context, changes: Partial<Omit<InstructorRow, "id">>) => {
  context.db.instructors.update(needInstructor(context).id, changes);
  return needViewer(context);
};

/** The product, for what only the instructor who sells it may do or see. */
const needOwnProduct = (context: Context, productId: number) => {
  const product = context.db.instructorProducts.need(productId);
  return product.instructorId === needViewer(context).id ? product : notAllowed();
};

export const resolvers: Resolvers = {
  Query: {
    instructor: (_, { input }, { db }) => db.instructors.need(input.id),
    instructorByUrlSlug: (_, { input }, { db }) =>
      db.instructors.by("urlSlug", input.urlSlug)[0] ?? notFound("Instructor"),
    instructorsFeed(_, { input }, { world, viewer }) {
      const { items: instructors, total } = page(listInstructors(world, viewer, input), input);
      return { instructors, total };
    },
    /** The newest first. `offset` is the id of the last entry that the caller has, not a number of entries. */
    instructorSubscriptionsFeed(_, { input }, context) {
      const { id: productId } = needOwnProduct(context, input.productId);
      const { status, first, offset: lastId } = input;
      const matching = context.db.instructorSubscriptions
        .by("instructorProductId", productId)
        .filter((subscription) => (status ? subscription.status === status : isRunning(subscription)));
      const subscriptions = sortBy(matching, [
        { value: ({ subscribedAtTime }) => subscribedAtTime, isDescending: true },
        { value: ({ id }) => id, isDescending: true },
      ]);
      const offset = lastId == null ? 0 : subscriptions.findIndex(({ id }) => id === lastId) + 1;
      const { items: instructorSubscriptions, total } = page(subscriptions, { first, offset });
      return { instructorSubscriptions, total };
    },
  },

  Mutation: {
    addInstructorToFavorites(_, { input: { instructorId } }, context) {
      const instructor = context.db.instructors.need(instructorId);
      follow(context.world, instructor, needViewer(context).id);
      return instructor;
    },
    removeInstructorFromFavorites(_, { input: { instructorId } }, context) {
      const instructor = context.db.instructors.need(instructorId);
      unfollow(context.world, instructor, needViewer(context).id);
      return instructor;
    },
    /** A member has one review of an instructor; a later one replaces it. */
    reviewInstructor(_, { input: { id: instructorId, rating, comment } }, context) {
      const { db, world } = context;
      const { id: userId } = needViewer(context);
      const instructor = db.instructors.need(instructorId);
      if (rating < 1 || rating > 5) refuse("A rating is from 1 to 5");
      if (instructorId === userId) refuse("Instructors can't review themselves");
      const review = { instructorId, userId, rating, comment, createdTime: world.now() };
      const previous = db.instructorReviews
        .by("userId", userId)
        .find((row) => row.instructorId === instructorId);
      if (previous) db.instructorReviews.update(previous.id, review);
      else db.instructorReviews.insert(review);
      return instructor;
    },
    subscribeToInstructor(_, { input }, context) {
      const member = needViewer(context);
      buySubscription(context.world, member, input.productId, input.paymentMethodId);
      return member;
    },
    cancelInstructorSubscription(_, { input }, context) {
      const member = needViewer(context);
      setCancellation(context.world, member, input.subscriptionId, true);
      return member;
    },
    renewInstructorSubscription(_, { input }, context) {
      const member = needViewer(context);
      setCancellation(context.world, member, input.subscriptionId, false);
      return member;
    },
    createInstructorProduct(_, { input: { name, price } }, context) {
      const instructor = needInstructor(context);
      createProduct(context.world, instructor, name, price);
      return instructor;
    },
    updateInstructorProductPrice(_, { input: { productId, price } }, context) {
      changePrice(context.world, needOwnProduct(context, productId), price);
      return needInstructor(context);
    },
    createPayoutAccountLink: (_, { input }, context) => ({
      link: `${context.apiUrl}/payouts/${createPayoutLink(context.world, needInstructor(context), input)}`,
    }),
    updateInstructorActivities(_, { input: { activityIds } }, context) {
      for (const id of activityIds) context.db.activities.need(id);
      return change(context, { activityIds: [...new Set(activityIds)] });
    },
    updateInstructorBio: (_, { input }, context) => change(context, { bio: input.instructorBio ?? null }),
    updateInstructorInstagram: (_, { input }, context) =>
      change(context, { instagramUsername: input.instagramUsername ?? null }),
    updateInstructorClassSettings(_, { input: { noRefundWindowHours } }, context) {
      if (noRefundWindowHours < 1 || noRefundWindowHours > 240) refuse("Choose from 1 to 240 hours");
      return change(context, { noRefundWindowHours });
    },
  },

  Instructor: {
    user: ({ id }, _, { db }) => db.users.need(id),
    rating: ({ id }, _, { db }) => getRating(db, id),
    ratingTotal: ({ id }, _, { db }) => db.instructorReviews.by("instructorId", id).length,
    isFavorite: ({ id }, _, { db, viewer }) => findFollow(db, id, viewer?.id) !== undefined,
    hasReviewed: ({ id }, _, { db, viewer }) =>
      db.instructorReviews.by("userId", viewer?.id).some(({ instructorId }) => instructorId === id),
    subscribersTotal: ({ id }, _, { db }) => db.follows.by("instructorId", id).length,
    subscribers({ id }, { input }, { db, viewer }) {
      const followers = listUsers(db, viewer, { ...input, subscribedToInstructorId: id });
      const { items: users, total } = page(followers, input);
      return { users, total };
    },
    instructorProducts: ({ id }, _, { db }) => db.instructorProducts.by("instructorId", id),
    classSettings: ({ id, noRefundWindowHours }) => ({ id, noRefundWindowHours }),
    directMessageSettings: ({ id, directMessageSettings }) => ({ id, ...directMessageSettings }),
  },

  User: {
    instructor: ({ id }, _, { db }) => db.instructors.get(id) ?? null,
    /** Members see all of their own, also those that have ended; an instructor sees those of others to the own product. */
    instructorSubscriptions({ id }, _, { db, world, viewer }) {
      if (viewer?.id === id) return db.instructorSubscriptions.by("userId", id);
      const subscription = viewer && findSubscription(world, viewer.id, id);
      return subscription ? [subscription] : [];
    },
    hasInstructorSubscription: ({ id }, { instructorId }, { world }) =>
      findSubscription(world, instructorId, id) !== undefined,
    subscribedTime: ({ id }, { instructorId }, { db }) =>
      findFollow(db, instructorId, id)?.createdTime ?? null,
  },
};

export const receivers: Receivers = {
  instructorPayoutAccountUpdated: ({ id }, _args, { viewer }) => id === viewer?.id,
};

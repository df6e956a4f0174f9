/*
 * Connects the GraphQL fields about instructors, their products and their followers to the tables
 * and to the functions in `rules.ts`. Queries and mutations mostly return a table row, and the
 * `Instructor` and `User` resolvers then work out the remaining fields from its id. Since those
 * fields are read after the mutation has done its work, a row fetched before a change still leads
 * to current values, such as `isFavorite` after unfollowing. Mutations identify the signed-in user
 * through the context and don't take a user id from the input.
 */
import { type Context, requireViewer } from "../../backend/context.ts";
import type { SubscriptionFilters } from "../../backend/events.ts";
import { paginate } from "../../backend/pagination.ts";
import { rejectAsForbidden, rejectAsNotFound, rejectRequest } from "../../backend/rejections.ts";
import { sortBy } from "../../backend/sorting.ts";
import type { Resolvers } from "../../schema.generated.ts";
import { listUsers } from "../accounts/rules.ts";
import { isSubscriptionActive } from "../booking/payments.ts";
import type { InstructorRow } from "./records.ts";
import {
  buySubscription,
  changeProductPrice,
  createPayoutLinkId,
  createProduct,
  findFollow,
  findInstructorSubscription,
  followInstructor,
  getInstructorRating,
  listInstructors,
  requireInstructor,
  setSubscriptionCancelled,
  unfollowInstructor,
} from "./rules.ts";

/** Updates the signed-in instructor and returns the instructor's user. */
const updateOwnInstructor = (context: Context, changes: Partial<Omit<InstructorRow, "id">>) => {
  // Rejects users who aren't instructors before anything is written. An instructor's id is also
  // the user id, so the viewer returned below is the user of the updated record.
  context.db.instructors.update(requireInstructor(context).id, changes);
  return requireViewer(context);
};

/** Returns the product. Rejects the request unless the signed-in instructor sells it. */
const requireOwnProduct = (context: Context, productId: number) => {
  const product = context.db.instructorProducts.getOrThrow(productId);
  return product.instructorId === requireViewer(context).id ? product : rejectAsForbidden();
};

export const resolvers: Resolvers = {
  Query: {
    instructor: (_, { input }, { db }) => db.instructors.getOrThrow(input.id),
    instructorByUrlSlug: (_, { input }, { db }) =>
      db.instructors.findBy("urlSlug", input.urlSlug)[0] ?? rejectAsNotFound("Instructor"),
    instructorsFeed(_, { input }, { backend, viewer }) {
      const { items: instructors, total } = paginate(listInstructors(backend, viewer, input), input);
      return { instructors, total };
    },
    /**
     * Returns the subscriptions to a product, newest first. `offset` is the id of the last subscription that
     * the caller already has, not a number of entries.
     */
    instructorSubscriptionsFeed(_, { input }, context) {
      // Only the seller gets past this line, so members can't list who else subscribes.
      const { id: productId } = requireOwnProduct(context, input.productId);
      const { status, first, offset: lastId } = input;
      // Without a requested status, the list holds the active subscriptions only.
      const matching = context.db.instructorSubscriptions
        .findBy("instructorProductId", productId)
        .filter((subscription) =>
          status ? subscription.status === status : isSubscriptionActive(subscription),
        );
      // The id decides between subscriptions bought in the same second. Without it their order
      // would be left to the table, and paging by the last id relies on a fixed order.
      const subscriptions = sortBy(matching, [
        { value: ({ subscribedAtTime }) => subscribedAtTime, isDescending: true },
        { value: ({ id }) => id, isDescending: true },
      ]);
      // Turns the id into a position. With the ids 9, 7 and 4 and a `lastId` of 7, the index is 1
      // and the offset 2, so the page starts at 4. An id that isn't in the list gives -1 + 1 = 0,
      // which is the first page.
      const offset = lastId == null ? 0 : subscriptions.findIndex(({ id }) => id === lastId) + 1;
      const { items: instructorSubscriptions, total } = paginate(subscriptions, { first, offset });
      return { instructorSubscriptions, total };
    },
  },

  Mutation: {
    addInstructorToFavorites(_, { input: { instructorId } }, context) {
      const instructor = context.db.instructors.getOrThrow(instructorId);
      // Following twice changes nothing and sends no second notification.
      followInstructor(context.backend, instructor, requireViewer(context).id);
      return instructor;
    },
    removeInstructorFromFavorites(_, { input: { instructorId } }, context) {
      const instructor = context.db.instructors.getOrThrow(instructorId);
      // Also withdraws the notification about the follow. Without a follow, nothing happens.
      unfollowInstructor(context.backend, instructor, requireViewer(context).id);
      return instructor;
    },
    /** Stores the member's review of an instructor, and replaces an earlier one. */
    reviewInstructor(_, { input: { id: instructorId, rating, comment } }, context) {
      const { db, backend } = context;
      const { id: userId } = requireViewer(context);
      const instructor = db.instructors.getOrThrow(instructorId);
      if (rating < 1 || rating > 5) rejectRequest("A rating is from 1 to 5");
      if (instructorId === userId) rejectRequest("Instructors can't review themselves");
      // Includes the current time, so replacing a review also renews its `createdTime`, while the
      // row keeps its id.
      const review = { instructorId, userId, rating, comment, createdTime: backend.now() };
      const previous = db.instructorReviews
        .findBy("userId", userId)
        .find((row) => row.instructorId === instructorId);
      if (previous) db.instructorReviews.update(previous.id, review);
      else db.instructorReviews.insert(review);
      return instructor;
    },
    subscribeToInstructor(_, { input }, context) {
      const member = requireViewer(context);
      // May charge nothing: a member whose subscription is already paid only has a cancellation
      // undone. The member is returned so that the response can list the subscriptions, including
      // a new one.
      buySubscription(context.backend, member, input.productId, input.paymentMethodId);
      return member;
    },
    cancelInstructorSubscription(_, { input }, context) {
      const member = requireViewer(context);
      // Sets a flag and leaves the period alone, so access lasts until the paid time is over.
      setSubscriptionCancelled(context.backend, member, input.subscriptionId, true);
      return member;
    },
    renewInstructorSubscription(_, { input }, context) {
      const member = requireViewer(context);
      // Finds active subscriptions only, so a cancellation can't be undone once the period has
      // ended.
      setSubscriptionCancelled(context.backend, member, input.subscriptionId, false);
      return member;
    },
    createInstructorProduct(_, { input: { name, price } }, context) {
      const instructor = requireInstructor(context);
      createProduct(context.backend, instructor, name, price);
      return instructor;
    },
    updateInstructorProductPrice(_, { input: { productId, price } }, context) {
      // `price` is in dollars here and is converted to cents by the rule. The ownership check runs
      // first, as its result is the argument.
      changeProductPrice(context.backend, requireOwnProduct(context, productId), price);
      return requireInstructor(context);
    },
    createPayoutAccountLink: (_, { input }, context) => ({
      link: `${context.apiUrl}/payouts/${createPayoutLinkId(context.backend, requireInstructor(context), input)}`,
    }),
    updateInstructorActivities(_, { input: { activityIds } }, context) {
      // Looks up every id before the update, so an unknown activity leaves the record unchanged.
      // Duplicates are dropped afterwards: 3, 3, 5 is stored as 3, 5.
      for (const id of activityIds) context.db.activities.getOrThrow(id);
      return updateOwnInstructor(context, { activityIds: [...new Set(activityIds)] });
    },
    updateInstructorBio: (_, { input }, context) =>
      updateOwnInstructor(context, { bio: input.instructorBio ?? null }),
    updateInstructorInstagram: (_, { input }, context) =>
      updateOwnInstructor(context, { instagramUsername: input.instagramUsername ?? null }),
    updateInstructorClassSettings(_, { input: { noRefundWindowHours } }, context) {
      if (noRefundWindowHours < 1 || noRefundWindowHours > 240) rejectRequest("Choose from 1 to 240 hours");
      return updateOwnInstructor(context, { noRefundWindowHours });
    },
  },

  Instructor: {
    user: ({ id }, _, { db }) => db.users.getOrThrow(id),
    rating: ({ id }, _, { db }) => getInstructorRating(db, id),
    ratingTotal: ({ id }, _, { db }) => db.instructorReviews.findBy("instructorId", id).length,
    isFavorite: ({ id }, _, { db, viewer }) => findFollow(db, id, viewer?.id) !== undefined,
    hasReviewed: ({ id }, _, { db, viewer }) =>
      db.instructorReviews.findBy("userId", viewer?.id).some(({ instructorId }) => instructorId === id),
    // Counts followers, not paying subscribers; the paid ones are in `instructorSubscriptions`.
    subscribersTotal: ({ id }, _, { db }) => db.follows.findBy("instructorId", id).length,
    subscribers({ id }, { input }, { db, viewer }) {
      // The id comes after the spread so that the input can't replace it with another
      // instructor's.
      const followers = listUsers(db, viewer, { ...input, subscribedToInstructorId: id });
      const { items: users, total } = paginate(followers, input);
      return { users, total };
    },
    instructorProducts: ({ id }, _, { db }) => db.instructorProducts.findBy("instructorId", id),
    // Passes on null when the instructor has never chosen a window, which stands for the default
    // of 8 hours.
    classSettings: ({ id, noRefundWindowHours }) => ({ id, noRefundWindowHours }),
    directMessageSettings: ({ id, directMessageSettings }) => ({ id, ...directMessageSettings }),
  },

  User: {
    instructor: ({ id }, _, { db }) => db.instructors.get(id) ?? null,
    /**
     * Users see all their own subscriptions, including ended ones. Instructors only see another user's
     * current subscription to them.
     */
    instructorSubscriptions({ id }, _, { db, backend, viewer }) {
      if (viewer?.id === id) return db.instructorSubscriptions.findBy("userId", id);
      // The viewer takes the role of the instructor here, and `id` is the subscriber. Signed-out
      // viewers get an empty list.
      const subscription = viewer && findInstructorSubscription(backend, viewer.id, id);
      return subscription ? [subscription] : [];
    },
    hasInstructorSubscription: ({ id }, { instructorId }, { backend }) =>
      findInstructorSubscription(backend, instructorId, id) !== undefined,
    // The time of the follow, not of a paid subscription; null if the user doesn't follow the
    // instructor.
    subscribedTime: ({ id }, { instructorId }, { db }) =>
      findFollow(db, instructorId, id)?.createdTime ?? null,
  },
};

export const subscriptionFilters: SubscriptionFilters = {
  // Passes on the event only to the instructor whose account was confirmed. For signed-out viewers
  // the comparison is with undefined, so they receive nothing.
  instructorPayoutAccountUpdated: ({ id }, _args, { viewer }) => id === viewer?.id,
};

import { randomUUID } from "node:crypto";
import { getAverageRating } from "../../backend/averageRating.ts";
import type { Backend, Tables } from "../../backend/backend.ts";
import { type Context, requireViewer } from "../../backend/context.ts";
import { getDistance, isWithin } from "../../backend/distance.ts";
import { rejectAsForbidden, rejectRequest } from "../../backend/rejections.ts";
import { type SortValue, sortBy } from "../../backend/sorting.ts";
import type { Span } from "../../backend/table.ts";
import { day, minute } from "../../backend/time.ts";
import type {
  CreatePayoutAccountLinkInput,
  InstructorsFeedInput,
  InstructorsFeedOrderByField,
} from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import { doesNameMatch } from "../accounts/rules.ts";
import {
  billingPeriod,
  getNextPeriod,
  getSubscriptionStatusAfterPayment,
  isSubscriptionActive,
} from "../booking/payments.ts";
import { notify, withdrawNotification } from "../messages/rules.ts";
import type { FollowRow, InstructorProductRow, InstructorRow, InstructorSubscriptionRow } from "./records.ts";

type Instructor = Readonly<InstructorRow>;
type Subscription = Readonly<InstructorSubscriptionRow>;
type User = Readonly<UserRow>;

/** Returns the signed-in user's instructor record. Rejects the request if the user isn't an instructor. */
export const requireInstructor = (context: Context): Instructor =>
  context.db.instructors.get(requireViewer(context).id) ?? rejectAsForbidden();

/**
 * Finds the record that exists while the user follows the instructor. Following needs no paid subscription.
 */
export const findFollow = (
  db: Tables,
  instructorId: number,
  userId: number | undefined,
): Readonly<FollowRow> | undefined =>
  db.follows.findBy("userId", userId).find((follow) => follow.instructorId === instructorId);

export const followInstructor = (backend: Backend, instructor: Instructor, userId: number) => {
  const { db } = backend;
  if (instructor.id === userId) rejectRequest("Instructors can't follow themselves");
  if (findFollow(db, instructor.id, userId)) return;
  const { id } = db.follows.insert({ instructorId: instructor.id, userId, createdTime: backend.now() });
  notify(backend, instructor.id, { field: "favoritedInstructor", id });
};

export const unfollowInstructor = (backend: Backend, instructor: Instructor, userId: number) => {
  const follow = findFollow(backend.db, instructor.id, userId);
  if (!follow) return;
  withdrawNotification(backend, instructor.id, { field: "favoritedInstructor", id: follow.id });
  backend.db.follows.delete(follow.id);
};

const listRatings = (db: Tables, instructorId: number): number[] =>
  db.instructorReviews.findBy("instructorId", instructorId).map(({ rating }) => rating);

/** Returns the average rating of the instructor; null without reviews. */
export const getInstructorRating = (db: Tables, instructorId: number): number | null =>
  getAverageRating(listRatings(db, instructorId));

const minGoodRating = 3.5;

/** Returns whether the instructor has a low rating. This is false for instructors without reviews. */
export const isRatedLow = (db: Tables, instructorId: number): boolean =>
  (getInstructorRating(db, instructorId) ?? minGoodRating) < minGoodRating;

/** Returns the instructors that match the input, in the requested order. */
export const listInstructors = (
  { db, now }: Backend,
  viewer: User | null,
  input: InstructorsFeedInput,
): Instructor[] => {
  const { activityId, activityIds, isApproved, isFavorite, excludeLowRating, withinDistance } = input;
  const search = input.search?.trim() ?? "";
  const followedIds = new Set(
    db.follows.findBy("userId", viewer?.id).map(({ instructorId }) => instructorId),
  );
  const position = { latitude: input.lat ?? null, longitude: input.long ?? null };
  const findDistance = ({ id }: Instructor) => getDistance(position, db.users.getOrThrow(id).location);

  const listCandidates = () => {
    if (activityId != null) return db.instructors.findBy("activityIds", activityId);
    if (!activityIds) return db.instructors.all();
    return [...new Set(activityIds.flatMap((id) => db.instructors.findBy("activityIds", id)))];
  };
  const isSearchMatch = ({ id, activityIds: taughtIds }: Instructor) => {
    const { firstname, lastname } = db.users.getOrThrow(id);
    const activities = taughtIds.map((taughtId) => db.activities.getOrThrow(taughtId).name);
    return [`${firstname} ${lastname}`, ...activities].some((name) => doesNameMatch(name, search));
  };
  const instructors = listCandidates()
    .filter((instructor) => isApproved == null || instructor.isApproved === isApproved)
    .filter(({ id }) => isFavorite == null || followedIds.has(id) === isFavorite)
    .filter(({ id }) => !excludeLowRating || !isRatedLow(db, id))
    .filter(({ id }) => isWithin(withinDistance, position, db.users.getOrThrow(id).location))
    .filter((instructor) => search === "" || isSearchMatch(instructor));

  const values: Record<InstructorsFeedOrderByField, (instructor: Instructor) => SortValue> = {
    approvedTime: ({ approvedTime }) => approvedTime,
    distance: findDistance,
    subscribersTotal: ({ id }) => db.follows.findBy("instructorId", id).length,
    /** The number of new followers in the last 30 days */
    trending: ({ id }) => db.follows.findBy("instructorId", id, { from: now() - 30 * day }).length,
  };
  const orderBy = input.orderBy?.length
    ? input.orderBy
    : [{ field: "subscribersTotal", direction: "DESC" } as const];
  return sortBy(
    instructors,
    orderBy.map(({ field, direction }) => ({ value: values[field], isDescending: direction === "DESC" })),
  );
};

const minPrice = 500;
/** The highest price, in cents. The API returns prices as 32-bit integers, which can't be higher. */
const maxPrice = 2 ** 31 - 1;

/** Converts a price from dollars to cents, and rejects prices that are too low or too high. */
const convertPriceToCents = (dollars: number): number => {
  const price = Math.round(dollars * 100);
  if (price > maxPrice) rejectRequest("The price is too high");
  return price >= minPrice ? price : rejectRequest(`$${minPrice / 100} minimum is required`);
};

export const createProduct = ({ db }: Backend, instructor: Instructor, name: string, dollars: number) => {
  if (!instructor.hasValidPayoutAccount) rejectRequest("A subscription needs a payout account");
  if (db.instructorProducts.findBy("instructorId", instructor.id).length > 0) {
    rejectRequest("This instructor sells a subscription already");
  }
  db.instructorProducts.insert({
    instructorId: instructor.id,
    name,
    price: convertPriceToCents(dollars),
    priceChangedTime: null,
  });
};

export const changeProductPrice = (
  { db, now }: Backend,
  product: Readonly<InstructorProductRow>,
  dollars: number,
) => {
  const price = convertPriceToCents(dollars);
  if (price === product.price) return;
  if (product.priceChangedTime !== null && product.priceChangedTime > now() - day) {
    rejectRequest("The price can change once every 24 hours");
  }
  db.instructorProducts.update(product.id, { price, priceChangedTime: now() });
};

/**
 * Returns the user's active subscriptions to instructors. A cancelled subscription stays active until its
 * paid period ends.
 */
const listActiveSubscriptions = ({ db, now }: Backend, userId: number | undefined): Subscription[] =>
  db.instructorSubscriptions.findBy("userId", userId, { from: now() + 1 }).filter(isSubscriptionActive);

/** Returns the user's current subscription to the instructor, if there is one. */
export const findInstructorSubscription = (
  backend: Backend,
  instructorId: number,
  userId: number | undefined,
): Subscription | undefined =>
  listActiveSubscriptions(backend, userId).find(
    ({ instructorProductId }) =>
      backend.db.instructorProducts.getOrThrow(instructorProductId).instructorId === instructorId,
  );

/**
 * Buys a subscription to an instructor. If the member already has one, undoes its cancellation and charges an
 * overdue payment.
 */
export const buySubscription = (
  backend: Backend,
  member: User,
  productId: number,
  paymentMethodId: string,
) => {
  const { db } = backend;
  const { instructorId } = db.instructorProducts.getOrThrow(productId);
  if (instructorId === member.id) rejectRequest("Instructors can't subscribe to themselves");
  const current = findInstructorSubscription(backend, instructorId, member.id);
  const isPaid = current?.status === "active" || current?.status === "trialing";
  const status = isPaid ? current.status : getSubscriptionStatusAfterPayment(db, member, paymentMethodId);
  if (current) {
    if (status === "incomplete") return;
    const currentPeriodEndTime = isPaid ? current.currentPeriodEndTime : backend.now() + billingPeriod;
    db.instructorSubscriptions.update(current.id, {
      status,
      cancelsAtPeriodEnd: false,
      currentPeriodEndTime,
    });
    return;
  }
  db.instructorSubscriptions.insert({
    instructorProductId: productId,
    userId: member.id,
    status,
    cancelsAtPeriodEnd: false,
    currentPeriodEndTime: backend.now() + billingPeriod,
    subscribedAtTime: backend.now(),
  });
  if (status === "active") notify(backend, instructorId, { field: "subscribedInstructor", id: member.id });
};

export const setSubscriptionCancelled = (
  backend: Backend,
  member: User,
  subscriptionId: number,
  isCancelled: boolean,
) => {
  const subscription = listActiveSubscriptions(backend, member.id).find(({ id }) => id === subscriptionId);
  if (!subscription) rejectRequest("InstructorSubscription not found");
  backend.db.instructorSubscriptions.update(subscription.id, { cancelsAtPeriodEnd: isCancelled });
};

/** Charges the subscriptions whose period is over, and ends the cancelled ones. */
export const renewInstructorSubscriptions = ({ db }: Backend, span: Required<Span>) => {
  for (const subscription of db.instructorSubscriptions.all(span).filter(isSubscriptionActive)) {
    const period = { ...subscription, endTime: subscription.currentPeriodEndTime };
    const { status, endTime } = getNextPeriod(db, period, span.to);
    db.instructorSubscriptions.update(subscription.id, { status, currentPeriodEndTime: endTime });
  }
};

const payoutLinkLifetime = 30 * minute;

const requireWebUrl = (url: string) => {
  if (!/^https?:\/\/[^/]/i.test(url)) rejectRequest(`"${url}" is no web address`);
};

/** Creates a link to the payout pages, and returns the secret id for its URL. */
export const createPayoutLinkId = (
  { db, now }: Backend,
  { id: instructorId }: Instructor,
  { countryCode, refreshUrl, returnUrl }: CreatePayoutAccountLinkInput,
): string => {
  requireWebUrl(refreshUrl);
  requireWebUrl(returnUrl);
  const expiresTime = now() + payoutLinkLifetime;
  // A request without a country continues an earlier setup, and keeps the country chosen then.
  if (countryCode) db.instructors.update(instructorId, { payoutCountry: countryCode });
  return db.payoutLinks.insert({
    id: randomUUID(),
    instructorId,
    refreshUrl,
    returnUrl,
    expiresTime,
  }).id;
};

/** Marks the payout account as valid, once the instructor has finished setting it up. */
export const confirmPayoutAccount = (backend: Backend, instructorId: number) => {
  const { instructors } = backend.db;
  const payoutCountry = instructors.getOrThrow(instructorId).payoutCountry ?? "US";
  backend.publish(
    "instructorPayoutAccountUpdated",
    instructors.update(instructorId, { hasValidPayoutAccount: true, payoutCountry }),
  );
};

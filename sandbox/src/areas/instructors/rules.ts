import { randomUUID } from "node:crypto";
import type {
  CreatePayoutAccountLinkInput,
  InstructorsFeedInput,
  InstructorsFeedOrderByField,
} from "../../schema.generated.ts";
import { getAverage } from "../../world/average.ts";
import { type Context, needViewer } from "../../world/context.ts";
import { getDistance, isWithin } from "../../world/distance.ts";
import { notAllowed, refuse } from "../../world/refusals.ts";
import { type SortValue, sortBy } from "../../world/sorting.ts";
import type { Span } from "../../world/table.ts";
import { day, minute } from "../../world/time.ts";
import type { Tables, World } from "../../world/world.ts";
import type { UserRow } from "../accounts/records.ts";
import { isNameLike } from "../accounts/rules.ts";
import { beginSubscription, billingPeriod, isRunning, startNextPeriod } from "../booking/payments.ts";
import { notify, withdrawNotification } from "../messages/rules.ts";
import type { FollowRow, InstructorProductRow, InstructorRow, InstructorSubscriptionRow } from "./records.ts";

type Instructor = Readonly<InstructorRow>;
type Subscription = Readonly<InstructorSubscriptionRow>;
type User = Readonly<UserRow>;

/** The instructor side of the signed-in user, for what only instructors do. */
export const needInstructor = (context: Context): Instructor =>
  context.db.instructors.get(needViewer(context).id) ?? notAllowed();

/** Set while the user follows the instructor. It says nothing of paying. */
export const findFollow = (
  db: Tables,
  instructorId: number,
  userId: number | undefined,
): Readonly<FollowRow> | undefined =>
  db.follows.by("userId", userId).find((follow) => follow.instructorId === instructorId);

export const follow = (world: World, instructor: Instructor, userId: number) => {
  const { db } = world;
  if (instructor.id === userId) refuse("Instructors can't follow themselves");
  if (findFollow(db, instructor.id, userId)) return;
  const { id } = db.follows.insert({ instructorId: instructor.id, userId, createdTime: world.now() });
  notify(world, instructor.id, { field: "favoritedInstructor", id });
};

export const unfollow = (world: World, instructor: Instructor, userId: number) => {
  const following = findFollow(world.db, instructor.id, userId);
  if (!following) return;
  withdrawNotification(world, instructor.id, { field: "favoritedInstructor", id: following.id });
  world.db.follows.delete(following.id);
};

const listRatings = (db: Tables, instructorId: number): number[] =>
  db.instructorReviews.by("instructorId", instructorId).map(({ rating }) => rating);

/** The average of the instructor's reviews; null without any. */
export const getRating = (db: Tables, instructorId: number): number | null =>
  getAverage(listRatings(db, instructorId));

const lowestGoodRating = 3.5;

/** Somebody whom nobody has rated yet is not rated low. */
export const isRatedLow = (db: Tables, instructorId: number): boolean =>
  (getRating(db, instructorId) ?? lowestGoodRating) < lowestGoodRating;

/** The instructors that a list shows, in its order. */
export const listInstructors = (
  { db, now }: World,
  viewer: User | null,
  input: InstructorsFeedInput,
): Instructor[] => {
  const { activityId, activityIds, isApproved, isFavorite, excludeLowRating, withinDistance } = input;
  const search = input.search?.trim() ?? "";
  const followedIds = new Set(db.follows.by("userId", viewer?.id).map(({ instructorId }) => instructorId));
  const position = { latitude: input.lat ?? null, longitude: input.long ?? null };
  const findDistance = ({ id }: Instructor) => getDistance(position, db.users.need(id).location);

  const start = () => {
    if (activityId != null) return db.instructors.by("activityIds", activityId);
    if (!activityIds) return db.instructors.all();
    return [...new Set(activityIds.flatMap((id) => db.instructors.by("activityIds", id)))];
  };
  const isFound = ({ id, activityIds: taughtIds }: Instructor) => {
    const { firstname, lastname } = db.users.need(id);
    const activities = taughtIds.map((taughtId) => db.activities.need(taughtId).name);
    return [`${firstname} ${lastname}`, ...activities].some((name) => isNameLike(name, search));
  };
  const instructors = start()
    .filter((instructor) => isApproved == null || instructor.isApproved === isApproved)
    .filter(({ id }) => isFavorite == null || followedIds.has(id) === isFavorite)
    .filter(({ id }) => !excludeLowRating || !isRatedLow(db, id))
    .filter(({ id }) => isWithin(withinDistance, position, db.users.need(id).location))
    .filter((instructor) => search === "" || isFound(instructor));

  const values: Record<InstructorsFeedOrderByField, (instructor: Instructor) => SortValue> = {
    approvedTime: ({ approvedTime }) => approvedTime,
    distance: findDistance,
    subscribersTotal: ({ id }) => db.follows.by("instructorId", id).length,
    /** Whom most people began to follow lately */
    trending: ({ id }) => db.follows.by("instructorId", id, { from: now() - 30 * day }).length,
  };
  const orderBy = input.orderBy?.length
    ? input.orderBy
    : [{ field: "subscribersTotal", direction: "DESC" } as const];
  return sortBy(
    instructors,
    orderBy.map(({ field, direction }) => ({ value: values[field], isDescending: direction === "DESC" })),
  );
};

const smallestPrice = 500;
/** The API gives prices as integers. */
const highestPrice = 2 ** 31 - 1;

/** Dollars as they are typed, in cents as they are stored. */
const readPrice = (dollars: number): number => {
  const price = Math.round(dollars * 100);
  if (price > highestPrice) refuse("The price is too high");
  return price >= smallestPrice ? price : refuse(`$${smallestPrice / 100} minimum is required`);
};

export const createProduct = ({ db }: World, instructor: Instructor, name: string, dollars: number) => {
  if (!instructor.hasValidPayoutAccount) refuse("A subscription needs a payout account");
  if (db.instructorProducts.by("instructorId", instructor.id).length > 0) {
    refuse("This instructor sells a subscription already");
  }
  db.instructorProducts.insert({
    instructorId: instructor.id,
    name,
    price: readPrice(dollars),
    priceChangedTime: null,
  });
};

export const changePrice = ({ db, now }: World, product: Readonly<InstructorProductRow>, dollars: number) => {
  const price = readPrice(dollars);
  if (price === product.price) return;
  if (product.priceChangedTime !== null && product.priceChangedTime > now() - day) {
    refuse("The price can change once every 24 hours");
  }
  db.instructorProducts.update(product.id, { price, priceChangedTime: now() });
};

/** The subscriptions to instructors that a user has now; a cancelled one holds until its paid period ends. */
const listRunning = ({ db, now }: World, userId: number | undefined): Subscription[] =>
  db.instructorSubscriptions.by("userId", userId, { from: now() + 1 }).filter(isRunning);

/** Set while the user pays for the instructor's subscription. */
export const findSubscription = (
  world: World,
  instructorId: number,
  userId: number | undefined,
): Subscription | undefined =>
  listRunning(world, userId).find(
    ({ instructorProductId }) =>
      world.db.instructorProducts.need(instructorProductId).instructorId === instructorId,
  );

/** Buys a subscription. Whoever has it already isn't charged again; a cancelled one goes on, an unpaid one is paid. */
export const buySubscription = (world: World, member: User, productId: number, paymentMethodId: string) => {
  const { db } = world;
  const { instructorId } = db.instructorProducts.need(productId);
  if (instructorId === member.id) refuse("Instructors can't subscribe to themselves");
  const current = findSubscription(world, instructorId, member.id);
  const isPaid = current?.status === "active" || current?.status === "trialing";
  const status = isPaid ? current.status : beginSubscription(db, member, paymentMethodId);
  if (current) {
    if (status === "incomplete") return;
    const currentPeriodEndTime = isPaid ? current.currentPeriodEndTime : world.now() + billingPeriod;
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
    currentPeriodEndTime: world.now() + billingPeriod,
    subscribedAtTime: world.now(),
  });
  if (status === "active") notify(world, instructorId, { field: "subscribedInstructor", id: member.id });
};

export const setCancellation = (world: World, member: User, subscriptionId: number, isCancelled: boolean) => {
  const subscription = listRunning(world, member.id).find(({ id }) => id === subscriptionId);
  if (!subscription) refuse("InstructorSubscription not found");
  world.db.instructorSubscriptions.update(subscription.id, { cancelsAtPeriodEnd: isCancelled });
};

/** Bills the subscriptions whose period is over, and ends those that were cancelled. */
export const renewSubscriptions = ({ db }: World, span: Required<Span>) => {
  for (const subscription of db.instructorSubscriptions.all(span).filter(isRunning)) {
    const period = { ...subscription, endTime: subscription.currentPeriodEndTime };
    const { status, endTime } = startNextPeriod(db, period, span.to);
    db.instructorSubscriptions.update(subscription.id, { status, currentPeriodEndTime: endTime });
  }
};

const payoutLinkLifetime = 30 * minute;

const needWebAddress = (address: string) => {
  if (!/^https?:\/\/[^/]/i.test(address)) refuse(`"${address}" is no web address`);
};

/** Answers the secret in the address of the payout pages. */
export const createPayoutLink = (
  { db, now }: World,
  { id: instructorId }: Instructor,
  { countryCode, refreshUrl, returnUrl }: CreatePayoutAccountLinkInput,
): string => {
  needWebAddress(refreshUrl);
  needWebAddress(returnUrl);
  const expiresTime = now() + payoutLinkLifetime;
  // Later links go on with the account that was begun.
  if (countryCode) db.instructors.update(instructorId, { payoutCountry: countryCode });
  return db.payoutLinks.insert({
    id: randomUUID(),
    instructorId,
    refreshUrl,
    returnUrl,
    expiresTime,
  }).id;
};

/** The instructor has finished the payout pages. */
export const confirmPayoutAccount = (world: World, instructorId: number) => {
  const { instructors } = world.db;
  const payoutCountry = instructors.need(instructorId).payoutCountry ?? "US";
  world.publish(
    "instructorPayoutAccountUpdated",
    instructors.update(instructorId, { hasValidPayoutAccount: true, payoutCountry }),
  );
};

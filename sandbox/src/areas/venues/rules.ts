/*
 * Holds the rules for reviewing, searching and listing the visitors of venues. Ratings, review
 * counts and visitors are worked out from the rows on each call, so a new review or check-in shows
 * up without further updates. `findGymReview` serves both `reviewGym`, which overwrites what it
 * finds, and the resolver that tells whether the viewer has reviewed.
 */
import { getAverageRating } from "../../backend/averageRating.ts";
import type { Backend, Tables } from "../../backend/backend.ts";
import type { Context } from "../../backend/context.ts";
import { isWithin } from "../../backend/distance.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import { sortBy } from "../../backend/sorting.ts";
import type { GymsFeedInput } from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import { doesNameMatch } from "../accounts/rules.ts";
import { canViewCheckin } from "../social/rules.ts";
import type { GymReviewRow, GymRow } from "./records.ts";

type Gym = Readonly<GymRow>;
type Review = Readonly<GymReviewRow>;
type User = Readonly<UserRow>;

export const getGymRating = (db: Tables, gymId: number): number | null =>
  getAverageRating(db.gymReviews.findBy("gymId", gymId).map(({ rating }) => rating));

/**
 * `userId` is undefined for signed-out viewers, who have no reviews.
 */
export const findGymReview = (db: Tables, gymId: number, userId: number | undefined): Review | undefined =>
  db.gymReviews.findBy("userId", userId).find((review) => review.gymId === gymId);

type NewReview = Pick<GymReviewRow, "gymId" | "userId" | "rating"> & { comment?: string };

/**
 * Stores the member's review of a venue, and replaces an earlier one. Without a new comment, the earlier
 * comment stays.
 */
export const reviewGym = ({ db, now }: Backend, { gymId, userId, rating, comment }: NewReview) => {
  if (rating < 1 || rating > 5) rejectRequest("A rating is from 1 to 5");
  const previous = findGymReview(db, gymId, userId);
  // Only a missing comment keeps the earlier one. A blank one is trimmed to "", which `??` lets
  // through, so it clears the text. The time is renewed even if just the rating changes.
  const values = { rating, comment: comment?.trim() ?? previous?.comment ?? "", createdTime: now() };
  if (previous) db.gymReviews.update(previous.id, values);
  else db.gymReviews.insert({ gymId, userId, ...values });
};

/**
 * Returns the visitors of a venue, latest first. Leaves out visitors whose check-ins the viewer can't see.
 */
export const listVisitors = ({ db, viewer }: Context, gymId: number): User[] => {
  const checkins = db.checkins
    .findBy("gymId", gymId)
    .filter((checkin) => canViewCheckin(db, viewer?.id, checkin));
  // A set keeps the first place of each user, so reversing beforehand ranks people by their latest
  // visit: check-ins by A, B, A give A, B. This relies on `getOrThrow` returning the same object
  // for the same id.
  return [...new Set(checkins.reverse().map(({ userId }) => db.users.getOrThrow(userId)))];
};

/** Returns the venues that match the input, sorted by name or by number of reviews. */
export const listGyms = ({ db, viewer }: Context, input: GymsFeedInput): Gym[] => {
  const { activityIds, isFavorite, isOpen, withinDistance, orderBy } = input;
  const search = input.search?.trim() ?? "";
  const position = { latitude: input.lat ?? null, longitude: input.long ?? null };
  const isSearchMatch = ({ name, city, activityIds: offeredIds }: Gym) =>
    [name, city, ...offeredIds.map((id) => db.activities.getOrThrow(id).name)].some((text) =>
      doesNameMatch(text, search),
    );

  // A filter that is left out lets every venue pass. `isFavorite: false` also passes all, whereas
  // `isOpen: false` selects the closed ones. An empty `activityIds` list matches none, and a
  // signed-out viewer who asks for favorites gets an empty result.
  const gyms = db.gyms
    .all()
    .filter(({ id }) => !isFavorite || viewer?.favoriteGymIds.includes(id))
    .filter((gym) => isOpen == null || gym.isOpen === isOpen)
    .filter((gym) => !activityIds || gym.activityIds.some((id) => activityIds.includes(id)))
    .filter((gym) => search === "" || isSearchMatch(gym))
    .filter((gym) => isWithin(withinDistance, position, gym));
  // Without a direction, the order is ascending.
  const isDescending = orderBy?.direction === "DESC";
  if (orderBy?.field === "ratingTotal") {
    return sortBy(gyms, [{ value: ({ id }) => db.gymReviews.findBy("gymId", id).length, isDescending }]);
  }
  return sortBy(gyms, [{ value: ({ name }) => name, isDescending }]);
};

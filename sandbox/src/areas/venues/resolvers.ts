/*
 * Answers queries about venues and stores favorites and reviews. Searching, reviewing and listing
 * visitors are left to rules.ts, while this code picks the page, the order and the viewer to pass
 * on. `Gym` and `Gym2` read the same rows and share a set of computed fields, to which `Gym2` adds
 * reviews, visitors and remaining visits.
 */
import type { GraphQLResolveInfo } from "graphql";
import { type Context, findRequestPosition, requireViewer } from "../../backend/context.ts";
import { getDistance } from "../../backend/distance.ts";
import { paginate } from "../../backend/pagination.ts";
import type { Resolvers } from "../../schema.generated.ts";
import { countRemainingVisits } from "../checkins/rules.ts";
import type { GymRow } from "./records.ts";
import { findGymReview, getGymRating, listGyms, listVisitors, reviewGym } from "./rules.ts";

type Gym = Readonly<GymRow>;

const setFavoriteGym = (context: Context, gymId: number, isFavorite: boolean) => {
  const { db } = context;
  const { id, favoriteGymIds } = requireViewer(context);
  const gym = db.gyms.getOrThrow(gymId);
  // Taking the venue out first prevents duplicates. Adding 3 to [3, 7] gives [7, 3], and removing
  // a venue that isn't a favorite changes nothing.
  const others = favoriteGymIds.filter((favoriteId) => favoriteId !== gymId);
  db.users.update(id, { favoriteGymIds: isFavorite ? [...others, gymId] : others });
  return gym;
};

/** The resolvers for both GraphQL types of venues, `Gym` and `Gym2`. */
const commonFields = {
  distance: (gym: Gym, _: object, context: Context, info: GraphQLResolveInfo) =>
    getDistance(findRequestPosition(context, info), gym),
  // Signed-out viewers have no favorites, so they get false.
  isFavorite: ({ id }: Gym, _: object, { viewer }: Context) => viewer?.favoriteGymIds.includes(id) ?? false,
  rating: ({ id }: Gym, _: object, { db }: Context) => getGymRating(db, id),
  ratingTotal: ({ id }: Gym, _: object, { db }: Context) => db.gymReviews.findBy("gymId", id).length,
};

export const resolvers: Resolvers = {
  Query: {
    gym: (_, { id }, { db }) => db.gyms.getOrThrow(id),
    // The same input holds both the filters and the page. Filtering comes first, so a page is
    // filled with matching venues.
    gymsFeed: (_, { input }, context) => ({ gyms: paginate(listGyms(context, input), input).items }),
  },

  Mutation: {
    addGymToFavorites: (_, { gymId }, context) => setFavoriteGym(context, gymId, true),
    removeGymFromFavorites: (_, { gymId }, context) => setFavoriteGym(context, gymId, false),
    reviewGym(_, { input }, context) {
      const { id: gymId, rating, comment } = input;
      const gym = context.db.gyms.getOrThrow(gymId);
      reviewGym(context.backend, { gymId, userId: requireViewer(context).id, rating, comment });
      return gym;
    },
  },

  Gym: commonFields,
  Gym2: {
    ...commonFields,
    remainingVisits: (gym, _, { backend, viewer }) => viewer && countRemainingVisits(backend, gym, viewer.id),
    // Counts check-ins, not people: a member who came three times adds 3 here but appears once in
    // `visitors`.
    totalCheckins: ({ id }, _, { db }) => db.checkins.findBy("gymId", id).length,
    hasReviewed: ({ id }, _, { db, viewer }) => findGymReview(db, id, viewer?.id) !== undefined,
    reviews: ({ id }, _, { db }) => db.gymReviews.findBy("gymId", id).reverse(),
    // Newest reviews first. `total` covers all reviews of the venue, not just this page.
    reviewsFeed({ id }, { input }, { db }) {
      const { items: reviews, total } = paginate(db.gymReviews.findBy("gymId", id).reverse(), input);
      return { reviews, total };
    },
    visitors: ({ id }, _, context) => listVisitors(context, id),
    // The total depends on who asks, because visitors with hidden check-ins are removed before
    // paging.
    visitorsFeed({ id }, { input }, context) {
      const { items: visitors, total } = paginate(listVisitors(context, id), input);
      return { visitors, total };
    },
  },
};

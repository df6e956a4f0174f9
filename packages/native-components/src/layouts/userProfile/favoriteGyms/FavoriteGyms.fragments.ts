/*
 * Asks for a member's favorite gyms with the fields that the gym card declares, and derives the
 * matching type.
 */
import { GymCard } from "../../../components/gymCard";
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  user: graphql(
    `
      fragment UserProfileFavoriteGyms on User {
        id
        favoriteGyms { ...GymCard }
      }
    `,
    [GymCard.fragments.gym],
  ),
};

export type FavoriteGymsUser = ResultOf<typeof fragments.user>;

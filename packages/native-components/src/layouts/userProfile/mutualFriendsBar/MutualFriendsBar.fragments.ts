/*
 * Selects a member's friends, each with a flag for the viewer's own friendship.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  user: graphql(`
    fragment UserProfileMutualFriendsBar on User {
      id
      friends { id firstname isFriend lastname photo }
    }
  `),
};

type User = ResultOf<typeof fragments.user>;
/**
 * The list itself can be null, so that is removed before taking the type of one item.
 */
export type Friend = NonNullable<User["friends"]>[number];

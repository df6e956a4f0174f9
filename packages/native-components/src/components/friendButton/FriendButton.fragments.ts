import { graphql, type ResultOf } from "../../graphql";

export const partial = {
  user: "id isFriend friendRequest { id recipient { id } sender { id } status }",
} as const;

export const fragments = {
  user: graphql(`fragment FriendButton on User { ${partial.user} firstname lastname }`),
};

type User = ResultOf<typeof fragments.user>;

/** Only the id is required. Lists in which the user just selects people don't query the friendship. */
export type FriendButtonUser = Pick<User, "id"> & Partial<User>;

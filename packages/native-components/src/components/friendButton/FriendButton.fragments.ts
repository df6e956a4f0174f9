import { graphql, type ResultOf } from "../../graphql";

export const partial = {
  user: "id isFriend friendRequest { id recipient { id } sender { id } status }",
} as const;

export const fragments = {
  user: graphql(`fragment FriendButton on User { ${partial.user} firstname lastname }`),
};

type User = ResultOf<typeof fragments.user>;

/** All fields except the id are optional, because lists in which the user only selects people don't query the friendship. */
export type FriendButtonUser = Pick<User, "id"> & Partial<User>;

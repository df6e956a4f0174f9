import { FriendButton } from "../../components/friendButton";
import { graphql, type ResultOf } from "../../graphql";

export const userQuery = graphql(
  `
    query userQuery($input: UserInput!) {
      user(input: $input) {
        id
        firstname
        friends { id isFriend firstname lastname photo ...FriendButton }
      }
    }
  `,
  [FriendButton.fragments.user],
);

type User = NonNullable<ResultOf<typeof userQuery>["user"]>;
export type FriendOfFriend = NonNullable<User["friends"]>[number];

/*
 * Asks for a list of users, including the fields that `FriendButton` declares in its own fragment.
 */
import { FriendButton } from "../../components/friendButton";
import { graphql } from "../../graphql";

export const usersFeedQuery = graphql(
  `
  query usersFeed($input: UsersFeedInput!) {
    usersFeed(input: $input) { users { id firstname lastname photo ...FriendButton } }
  }
`,
  [FriendButton.fragments.user],
);

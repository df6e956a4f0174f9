import { graphql } from "../../graphql";
import { partial } from "./FriendButton.fragments";

// The mutations return the changed friendship. The cache then updates all buttons for the other member.

export const sendFriendRequestMutation = graphql(`
  mutation FriendButton_sendFriendRequest($input: SendFriendRequestsInput!) {
    sendFriendRequests(input: $input) { id recipient { ${partial.user} } sender { id isFriend } status }
  }
`);

export const cancelFriendRequestMutation = graphql(`
  mutation FriendButton_cancelFriendRequest($input: CancelFriendRequestInput!) {
    cancelFriendRequest(input: $input) { id recipient { ${partial.user} } sender { ${partial.user} } }
  }
`);

export const acceptFriendRequestMutation = graphql(`
  mutation acceptFriendRequest($input: AcceptFriendRequestInput!) {
    acceptFriendRequest(input: $input) { id recipient { ${partial.user} } sender { id isFriend } status }
  }
`);

export const declineFriendRequestMutation = graphql(`
  mutation declineFriendRequest($input: DeclineFriendRequestInput!) {
    declineFriendRequest(input: $input) { id status }
  }
`);

export const unfriendMutation = graphql(`
  mutation FriendButton_unfriend($input: UnfriendInput!) {
    unfriend(input: $input) { id isFriend }
  }
`);

export const friendshipQuery = graphql(`
  query FriendButton_user($input: UserInput!) {
    user(input: $input) { ${partial.user} }
  }
`);

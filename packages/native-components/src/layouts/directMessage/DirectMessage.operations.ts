import { graphql, type ResultOf } from "../../graphql";

const fragments = {
  /** These fields say whether the member and the other user can message each other. */
  access: graphql(`
    fragment DirectMessageAccess on User {
      id
      canDirectMessage
      directMessageBlockedBy { id firstname lastname }
      directMessageReportedBy { id firstname lastname }
    }
  `),
};

/**
 * Other files refetch this query by name when the member follows or subscribes to an instructor. The member
 * may then be allowed to message the instructor.
 */
export const userQuery = graphql(
  `
    query DirectMessage_user($input: UserInput!) {
      user(input: $input) {
        id
        firstname
        instructor {
          id
          directMessageSettings { id includeFollowers includeSubscribers }
        }
        instructorSubscriptions {
          id
          instructorProduct { id instructor { id } }
          status
          subscribedAtTime
        }
        lastname
        photo
        ...DirectMessageAccess
      }
    }
  `,
  [fragments.access],
);

export const directMessagesFeedQuery = graphql(`
  query DirectMessage_directMessagesFeed($input: DirectMessagesFeedInput!) {
    directMessagesFeed(input: $input) {
      directMessages {
        id
        createdTime
        message
        seenTime
        sender { id firstname lastname photo }
      }
      total
    }
  }
`);

export const directMessageMutation = graphql(`
  mutation DirectMessage_sendDirectMessage($input: SendDirectMessageInput!) {
    sendDirectMessage(input: $input) { id }
  }
`);

export const markDirectMessagesAsSeenMutation = graphql(`
  mutation DirectMessage_markDirectMessagesAsSeen($input: MarkDirectMessagesAsSeenInput!) {
    markDirectMessagesAsSeen(input: $input) { id seenTime }
  }
`);

export const blockMutation = graphql(
  `
    mutation DirectMessage_blockDirectMessage($input: BlockDirectMessageInput!) {
      blockDirectMessage(input: $input) { ...DirectMessageAccess }
    }
  `,
  [fragments.access],
);

export const reportMutation = graphql(
  `
    mutation DirectMessage_reportDirectMessage($input: ReportDirectMessageInput!) {
      reportDirectMessage(input: $input) { ...DirectMessageAccess }
    }
  `,
  [fragments.access],
);

export const unblockMutation = graphql(
  `
    mutation DirectMessage_unblockDirectMessage($input: UnblockDirectMessageInput!) {
      unblockDirectMessage(input: $input) { ...DirectMessageAccess }
    }
  `,
  [fragments.access],
);

/**
 * Reports new messages between the member and another user. `input` must contain the id of the other user.
 */
export const directMessageSentSubscription = graphql(`
  subscription DirectMessage_directMessageSent($input: DirectMessageSentInput!) {
    directMessageSent(input: $input) { id }
  }
`);

export type OtherUser = NonNullable<ResultOf<typeof userQuery>["user"]>;
export type DirectMessagesFeed = NonNullable<ResultOf<typeof directMessagesFeedQuery>["directMessagesFeed"]>;
export type DirectMessageRecord = NonNullable<DirectMessagesFeed["directMessages"]>[number];

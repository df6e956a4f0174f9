import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  instructor: graphql(`
    fragment InstructorProfileActionBar on Instructor {
      id
      hasValidPayoutAccount
      instagramUsername
      urlSlug
      user { id firstname }
    }
  `),
};

/**
 * Counts the instructor's messages that the member hasn't seen. The `DirectMessage` screen refetches this
 * query by name.
 */
export const messagesQuery = graphql(`
  query InstructorProfileActionBar_directMessagesFeed($input: DirectMessagesFeedInput!) {
    directMessagesFeed(input: $input) { total }
  }
`);

export const directMessageSentSubscription = graphql(`
  subscription DirectMessage_directMessageSent($input: DirectMessageSentInput!) {
    directMessageSent(input: $input) { id }
  }
`);

export type ActionBarInstructor = ResultOf<typeof fragments.instructor>;

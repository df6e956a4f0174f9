import { graphql } from "../../../graphql";
import { fragments } from "../ClassChat.fragments";

export const classQuery = graphql(
  `
    query EventProfile_Comments_class($input: ClassInput!, $instructorId: Int!) {
      class(input: $input) {
        id
        instructor2 { id hasValidPayoutAccount urlSlug user { id firstname } }
        ...ClassChat
      }
    }
  `,
  [fragments.class],
);

export const classCommentSubscription = graphql(
  `
    subscription EventProfile_Comments_classComment($input: ClassCommentInput!, $instructorId: Int!) {
      classComment(input: $input) {
        id
        ...ClassChat
      }
    }
  `,
  [fragments.class],
);

export const leaveCommentMutation = graphql(
  `
    mutation EventProfile_Comments_leaveCommentOnVideo(
      $input: LeaveCommentOnVideoInput!
      $instructorId: Int!
    ) {
      leaveCommentOnVideo(input: $input) { id ...ClassChat }
    }
  `,
  [fragments.class],
);

export const moodsQuery = graphql(`
  query EventProfile_Comments_moods($input: MoodsInput!) {
    moods(input: $input) { id emoji }
  }
`);

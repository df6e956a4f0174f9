import { graphql } from "../../graphql";
import { checkinFragment } from "./Checkin.fragments";

export const checkinMutation = graphql(
  `
    mutation Checkin($input: CheckinInput!) {
      checkin(input: $input) { ...CheckinSuccess }
    }
  `,
  [checkinFragment],
);

/**
 * The member's unpublished visits. If the response to a check-in was lost, they show whether it succeeded.
 */
export const visitsQuery = graphql(
  `
    query Checkin_visits {
      checkinsFeed(input: { isMine: true, isPublished: false }) {
        checkins { ...CheckinSuccess }
      }
    }
  `,
  [checkinFragment],
);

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

/** The member's own visits that aren't published yet, among which one is whose answer was lost. */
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

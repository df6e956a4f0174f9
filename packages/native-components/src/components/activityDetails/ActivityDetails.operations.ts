import { graphql, type ResultOf } from "../../graphql";

/** What the window shows of a visit. */
export const checkinFields = `
  id
  activities { id icon name }
  class { id attendees { id firstname lastname photo } name startTime }
  comment
  enteredTime
  gym { id activities { id icon name } name }
  isPrivate
  isPublished
  mood { id name }
  photos
  taggedUsers { id firstname lastname photo }
` as const;

const checkinsFeedQuery = graphql(`
  query checkinsFeedQuery($input: CheckinsFeedInput!) {
    checkinsFeed(input: $input) { checkins { ${checkinFields} } }
  }
`);

/** Asks for the member's visits that wait for their details. */
export const unpublishedVisitsQueryOptions = {
  query: checkinsFeedQuery,
  variables: { input: { isMine: true, isPublished: false } },
};

export const newCheckinSubscription = graphql(`
  subscription ActivityDetails_newCheckin {
    newCheckin { id isPublished }
  }
`);

export type UnpublishedVisits = NonNullable<ResultOf<typeof checkinsFeedQuery>["checkinsFeed"]>;
export type Visit = NonNullable<UnpublishedVisits["checkins"]>[number];

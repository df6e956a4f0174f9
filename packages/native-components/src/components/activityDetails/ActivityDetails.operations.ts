import { graphql, type ResultOf } from "../../graphql";

/** The fields of a visit that the modal shows. */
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

/** Query for the member's visits that aren't published yet and wait for their details. */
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

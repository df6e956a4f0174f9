import { graphql, type ResultOf } from "../../graphql";

/** The fields of a visit that the "Activity Details" modal shows. */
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

/**
 * The query for the member's unpublished visits. The modal asks the member to add details to them and to
 * publish them.
 */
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

import { graphql, type ResultOf } from "../../graphql";

/** What the member is told of a visit. */
export const checkinFragment = graphql(`
  fragment CheckinSuccess on Checkin {
    id
    class { id name }
    enteredTime
    gym { id name }
    user { id firstname lastname photo }
  }
`);

export type Visit = ResultOf<typeof checkinFragment>;

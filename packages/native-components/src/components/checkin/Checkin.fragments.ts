import { graphql, type ResultOf } from "../../graphql";

/** The data about a visit that the app shows after the check-in. */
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

/*
 * Declares the class fields that the key information needs and derives `KeyInfoClass` from them,
 * the type shared by the view, its data layer and its text helpers. The second argument supplies
 * the fragment that `...BookButton` refers to, whose data `KeyInfo` hands on to the button.
 */
import { BookButton } from "../../../components/bookButton";
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  class: graphql(
    `
      fragment EventProfileKeyInfo on Class {
        id
        activity { id name }
        format
        googlePlace { id city state }
        gym { id }
        instructor2 {
          id
          classSettings { id noRefundWindowHours }
          hasValidPayoutAccount
          urlSlug
          user { id firstname lastname }
        }
        isAttending
        isCancelled
        isHostedByQuorvale
        liveStreamCurrentViewersTotal
        liveStreamEndTime
        liveStreamStartTime
        liveStreamViewersTotal
        liveStreamWaitersTotal
        name
        startTime
        ...BookButton
      }
    `,
    [BookButton.fragments.class],
  ),
};

export type KeyInfoClass = ResultOf<typeof fragments.class>;

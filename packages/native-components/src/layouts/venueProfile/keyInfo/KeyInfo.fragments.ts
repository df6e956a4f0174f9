/*
 * Declares the venue's key facts, and spreads the fragments of the opening message and the rating
 * text, so that those components state their own data needs.
 */
import { OpenClosedMessage } from "../../../components/openClosedMessage";
import { RatingText } from "../../../components/ratingText";
import { graphql, type ResultOf } from "../../../graphql";

/**
 * A fragment that is spread in the text must also be in the array, which supplies its definition.
 */
export const fragments = {
  gym: graphql(
    `
      fragment VenueProfileKeyInfo on Gym2 {
        id
        city
        distance
        isElite
        isOpen
        name
        remainingVisits
        totalCheckins
        ...OpenClosedMessage
        ...RatingTextGym
      }
    `,
    [OpenClosedMessage.fragments.gym, RatingText.fragments.gym],
  ),
};

export type KeyInfoGym = ResultOf<typeof fragments.gym>;

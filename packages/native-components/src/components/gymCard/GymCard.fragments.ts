import { graphql, type ResultOf } from "../../graphql";
import { OpenClosedMessage } from "../openClosedMessage";
import { RatingText } from "../ratingText";

export const fragments = {
  gym: graphql(
    `
      fragment GymCard on Gym2 {
        id
        backgroundImage
        city
        distance
        isElite
        isFavorite
        isOpen
        name
        ...OpenClosedMessage
        ...RatingTextGym
      }
    `,
    [OpenClosedMessage.fragments.gym, RatingText.fragments.gym],
  ),
};

export type GymCardGym = ResultOf<typeof fragments.gym>;

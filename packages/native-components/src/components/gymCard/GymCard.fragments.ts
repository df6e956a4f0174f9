import { graphql, type ResultOf } from "../../graphql";
import { RatingText } from "../ratingText";

export const fragments = {
  gym: graphql(
    `
      fragment GymCard on Gym2 {
        id
        backgroundImage
        businessHours {
          isAlwaysOpen
          mondayHours { closeHours closeMinutes openHours openMinutes }
          tuesdayHours { closeHours closeMinutes openHours openMinutes }
          wednesdayHours { closeHours closeMinutes openHours openMinutes }
          thursdayHours { closeHours closeMinutes openHours openMinutes }
          fridayHours { closeHours closeMinutes openHours openMinutes }
          saturdayHours { closeHours closeMinutes openHours openMinutes }
          sundayHours { closeHours closeMinutes openHours openMinutes }
        }
        city
        distance
        isElite
        isFavorite
        isOpen
        name
        ...RatingTextGym
      }
    `,
    [RatingText.fragments.gym],
  ),
};

export type GymCardGym = ResultOf<typeof fragments.gym>;

import { graphql } from "../../graphql";

/** The opening hours of a venue. The parent component turns them into the `message` prop. */
export const fragments = {
  gym: graphql(`
    fragment OpenClosedMessage on Gym2 {
      id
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
    }
  `),
};

import { graphql } from "../../graphql";

/** The opening hours, from which the parent component creates the `message`. */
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

/*
 * Loads the profile for the edit form. Spreading the `MissingInfo` fragment selects the fields
 * that `getMissingInfo` needs, so the result can be passed to it directly.
 */
import { graphql, type ResultOf } from "../../graphql";
import { fragments as missingInfo } from "../instructorDashboard/missingInfo";

export const userQuery = graphql(
  `
  query InstructorEditProfile_userQuery($input: UserInput!) {
    user(input: $input) {
      email
      instructor { activities { name } instagramUsername }
      location { city state }
      phoneNumber
      ...MissingInfo
    }
  }
`,
  [missingInfo.user],
);

export type EditedInstructor = NonNullable<ResultOf<typeof userQuery>["user"]>;

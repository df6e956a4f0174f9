import { graphql, type ResultOf } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { fragments as missingInfo } from "../instructorDashboard/missingInfo";
import { InstructorProfile } from "./InstructorProfile";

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

export const InstructorProfileDataLayer = ({ navigation }: ScreenProps<"InstructorEditProfile">) => {
  const { data, loading } = useMemberQuery(userQuery);
  return <InstructorProfile navigation={navigation} user={useLastAnswer(data?.user, { loading })} />;
};

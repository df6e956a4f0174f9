import { UploadUserPhoto } from "../../components/uploadUserPhoto";
import { graphql, type ResultOf } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { EditUserProfile } from "./EditUserProfile";

const fragments = {
  user: graphql(
    `
      fragment EditUserProfile on User {
        id
        firstname
        lastname
        location { id city state }
        quickPicks { id name }
        ...UploadUserPhoto
      }
    `,
    [UploadUserPhoto.fragments.user],
  ),
};

const userQuery = graphql(
  `
    query EditUserProfile_userQuery($input: UserInput!) {
      user(input: $input) { ...EditUserProfile }
    }
  `,
  [fragments.user],
);

export type EditedUser = ResultOf<typeof fragments.user>;

export const EditUserProfileDataLayer = ({ navigation }: ScreenProps<"EditUserProfile">) => {
  const { data, loading } = useMemberQuery(userQuery);
  return <EditUserProfile navigation={navigation} user={useLastAnswer(data?.user, { loading })} />;
};

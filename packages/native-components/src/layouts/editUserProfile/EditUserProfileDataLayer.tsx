import { useMemberQuery } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { EditUserProfile } from "./EditUserProfile";
import { userQuery } from "./EditUserProfile.operations";

export const EditUserProfileDataLayer = ({ navigation }: ScreenProps<"EditUserProfile">) => {
  const { data, loading } = useMemberQuery(userQuery);
  return <EditUserProfile navigation={navigation} user={useLastAnswer(data?.user, { loading })} />;
};

import { useMemberQuery } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { InstructorProfile } from "./InstructorProfile";
import { userQuery } from "./InstructorProfile.operations";

export const InstructorProfileDataLayer = ({ navigation }: ScreenProps<"InstructorEditProfile">) => {
  const { data, loading } = useMemberQuery(userQuery);
  return <InstructorProfile navigation={navigation} user={useLastAnswer(data?.user, { loading })} />;
};

/*
 * Connects the profile form to the server: it runs the user query for the member and hands the
 * retained result, with its loading and failure states, to `InstructorProfile`.
 */
import { useMemberQuery } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { InstructorProfile } from "./InstructorProfile";
import { userQuery } from "./InstructorProfile.operations";

export const InstructorProfileDataLayer = ({ navigation }: ScreenProps<"InstructorEditProfile">) => {
  const { data, loading } = useMemberQuery(userQuery);
  return <InstructorProfile navigation={navigation} user={useRetainedData(data?.user, { loading })} />;
};

/*
 * Queries the member's profile and passes it on with its loading and failure state, leaving it to
 * the view to decide what to show.
 */
import { useMemberQuery } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { EditUserProfile } from "./EditUserProfile";
import { userQuery } from "./EditUserProfile.operations";

export const EditUserProfileDataLayer = ({ navigation }: ScreenProps<"EditUserProfile">) => {
  const { data, loading } = useMemberQuery(userQuery);
  return <EditUserProfile navigation={navigation} user={useRetainedData(data?.user, { loading })} />;
};

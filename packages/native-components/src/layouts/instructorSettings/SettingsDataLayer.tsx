import { useDispatch } from "react-redux";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { Settings } from "./Settings";

export const userQuery = graphql(`
  query Settings_userQuery($input: UserInput!) {
    user(input: $input) {
      id
      firstname
      lastname
      instructor { id hasValidPayoutAccount }
      photo
    }
  }
`);

export const SettingsDataLayer = ({ navigation, version }: ScreenProps<"InstructorSettings">) => {
  const dispatch = useDispatch();
  const { data } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  return (
    <Settings
      hasValidPayoutAccount={data?.user?.instructor?.hasValidPayoutAccount ?? false}
      navigation={navigation}
      switchToConsumerMode={() => dispatch(reduxStore.user.actions.switchToConsumerMode())}
      user={data?.user}
      version={version}
    />
  );
};

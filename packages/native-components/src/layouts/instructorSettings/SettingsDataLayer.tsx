import { useDispatch } from "react-redux";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useOnePress } from "../../hooks/useOnePress";
import { reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { generateGoToRoute } from "../../utilities/navigation";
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
  const { data, refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const [openPayoutAccount] = useOnePress(async () => {
    // Who has an account isn't led to the set-up because the answer failed.
    const { data: known, error } = data?.user ? { data, error: undefined } : await refetch();
    if (!known?.user) return tellFailure(error);
    const hasAccount = known.user.instructor?.hasValidPayoutAccount;
    generateGoToRoute({
      navigation,
      routeName: hasAccount ? "UpdatePayoutAccount" : "CreatePayoutAccount",
    })();
  });
  return (
    <Settings
      navigation={navigation}
      openPayoutAccount={() => void openPayoutAccount()}
      switchToConsumerMode={() => dispatch(reduxStore.user.actions.switchToConsumerMode())}
      user={data?.user}
      version={version}
    />
  );
};

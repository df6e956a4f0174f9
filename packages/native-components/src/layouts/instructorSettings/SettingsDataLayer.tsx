import { useDispatch } from "react-redux";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { reduxStore } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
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
  const createPayoutAccount = generateGoToRoute({ navigation, routeName: "CreatePayoutAccount" });
  const updatePayoutAccount = generateGoToRoute({ navigation, routeName: "UpdatePayoutAccount" });
  const [openPayoutAccount, isPayoutAccountOpening] = useExclusiveAction(async () => {
    if (data?.user?.instructor?.hasValidPayoutAccount) return updatePayoutAccount();
    // Refetches the user. The cached data may be missing, or older than the instructor's payout account.
    const { data: latest, error } = await refetch();
    if (!navigation.isFocused()) return;
    if (!latest?.user) showErrorAlert(error);
    else if (latest.user.instructor?.hasValidPayoutAccount) updatePayoutAccount();
    else createPayoutAccount();
  });
  return (
    <Settings
      isPayoutAccountOpening={isPayoutAccountOpening}
      navigation={navigation}
      openPayoutAccount={() => void openPayoutAccount()}
      switchToConsumerMode={() => dispatch(reduxStore.user.actions.switchToConsumerMode())}
      user={data?.user}
      version={version}
    />
  );
};

import { useDispatch } from "react-redux";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { reduxStore } from "../../reduxStore";
import type { RouteName, ScreenProps } from "../../routes";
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
  const [openPayoutAccount, isPayoutAccountOpening] = useExclusiveAction(async () => {
    const goTo = (routeName: RouteName) => generateGoToRoute({ navigation, routeName })();
    if (data?.user?.instructor?.hasValidPayoutAccount) return goTo("UpdatePayoutAccount");
    // Refetches the user. The cached data may be missing, or older than the instructor's payout account.
    const { data: latest, error } = await refetch();
    if (!navigation.isFocused()) return;
    if (!latest?.user) showErrorAlert(error);
    else goTo(latest.user.instructor?.hasValidPayoutAccount ? "UpdatePayoutAccount" : "CreatePayoutAccount");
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

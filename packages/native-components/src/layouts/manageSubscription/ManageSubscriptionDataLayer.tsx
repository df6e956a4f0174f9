import { useSubscriptionChange } from "../../components/subscriptionConfirm";
import { useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { goBack } from "../../utilities/navigation";
import { ManageSubscription } from "./ManageSubscription";
import { cancelMutation, renewMutation, userQuery } from "./ManageSubscription.operations";

export const ManageSubscriptionDataLayer = ({ navigation, route }: ScreenProps<"ManageSubscription">) => {
  const { data, loading, refetch } = useMemberQuery(userQuery);
  const { retained, hasFailed, isLoading } = useRetainedData(data?.user?.instructorSubscriptions, {
    loading,
  });
  const subscription = retained?.find(({ id }) => String(id) === String(route.params?.id));
  const [cancel] = useSendMutation(cancelMutation);
  const [renew] = useSendMutation(renewMutation);
  const { confirmProps, isChanging, openConfirm } = useSubscriptionChange({
    cancel,
    // Doesn't navigate if the member has already left this screen.
    onChanged: () => navigation.isFocused() && goBack({ navigation }),
    refetch,
    renew,
    subscription,
  });
  return (
    <ManageSubscription
      confirmProps={confirmProps}
      hasFailed={hasFailed}
      isChanging={isChanging}
      isLoading={isLoading}
      navigation={navigation}
      onChange={openConfirm}
      subscription={subscription}
    />
  );
};

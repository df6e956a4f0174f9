import { useMemberQuery } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { isSubscriptionActive } from "../../utilities/plans";
import { ManageSubscriptions } from "./ManageSubscriptions";
import { userQuery } from "./ManageSubscriptions.operations";

export const ManageSubscriptionsDataLayer = ({ navigation }: ScreenProps<"ManageSubscriptions">) => {
  const { data, loading } = useMemberQuery(userQuery);
  const { retained = [], hasFailed } = useRetainedData(data?.user?.instructorSubscriptions, { loading });
  return (
    <ManageSubscriptions
      hasFailed={hasFailed}
      navigation={navigation}
      subscriptions={retained.filter(isSubscriptionActive)}
    />
  );
};

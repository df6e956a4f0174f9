import { useMemberQuery } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { getIsRunning } from "../../utilities/plans";
import { ManageSubscriptions } from "./ManageSubscriptions";
import { userQuery } from "./ManageSubscriptions.operations";

export const ManageSubscriptionsDataLayer = ({ navigation }: ScreenProps<"ManageSubscriptions">) => {
  const { data, loading } = useMemberQuery(userQuery);
  const { answer = [], hasFailed } = useLastAnswer(data?.user?.instructorSubscriptions, { loading });
  return (
    <ManageSubscriptions
      hasFailed={hasFailed}
      navigation={navigation}
      subscriptions={answer.filter(getIsRunning)}
    />
  );
};

import { useNavigation } from "@react-navigation/native";
import { MonthlyRow } from "../../components/monthlyList";
import { graphql, type ResultOf } from "../../graphql";
import { generateGoToRoute } from "../../utilities/navigation";

export const fragments = {
  tip: graphql(`
    fragment TipItem on Tip {
      id
      amount
      class { id name }
      createdTime
      user { id firstname lastname photo }
    }
  `),
};

/**
 * A row for a tip. A press opens the class of the tip. If the tip has no class, the member's profile opens.
 */
export const TipItem = ({
  amount,
  class: classInstance,
  createdTime,
  user,
}: ResultOf<typeof fragments.tip>) => {
  const navigation = useNavigation();
  return (
    <MonthlyRow
      classInstance={classInstance}
      createdTime={createdTime}
      onPress={
        user && generateGoToRoute({ navigation, params: { id: user.id }, routeName: "InstructorUserProfile" })
      }
      user={user}
      value={`$${(amount ?? 0).toFixed(2)}`}
    />
  );
};

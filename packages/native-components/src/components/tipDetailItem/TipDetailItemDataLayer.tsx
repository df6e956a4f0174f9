import { useNavigation } from "@react-navigation/native";
import { generateGoToRoute } from "../../utilities/navigation";
import { TipDetailItem } from "./TipDetailItem";
import type { TipDetailItemTip } from "./TipDetailItem.fragments";

type TipDetailItemProps = Pick<TipDetailItemTip, "amount" | "comment" | "user"> & {
  hideDMButton?: boolean;
};

export const TipDetailItemDataLayer = ({ hideDMButton = false, ...tip }: TipDetailItemProps) => {
  const navigation = useNavigation();
  const id = tip.user?.id;
  if (id == null) return <TipDetailItem {...tip} />;
  return (
    <TipDetailItem
      {...tip}
      onPressAvatar={generateGoToRoute({ navigation, params: { id }, routeName: "InstructorUserProfile" })}
      onPressMessage={
        hideDMButton
          ? undefined
          : generateGoToRoute({ navigation, params: { userId: id }, routeName: "DirectMessage" })
      }
    />
  );
};

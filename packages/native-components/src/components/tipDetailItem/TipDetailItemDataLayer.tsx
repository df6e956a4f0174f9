import { usePersonNavigation } from "../personRow";
import { TipDetailItem } from "./TipDetailItem";
import type { TipDetailItemTip } from "./TipDetailItem.fragments";

type TipDetailItemProps = Pick<TipDetailItemTip, "amount" | "comment" | "user"> & {
  hideDMButton?: boolean;
};

export const TipDetailItemDataLayer = ({ hideDMButton = false, ...tip }: TipDetailItemProps) => {
  const { showProfile, writeMessage } = usePersonNavigation(tip.user?.id);
  return (
    <TipDetailItem
      {...tip}
      onPressAvatar={showProfile}
      onPressMessage={hideDMButton ? undefined : writeMessage}
    />
  );
};

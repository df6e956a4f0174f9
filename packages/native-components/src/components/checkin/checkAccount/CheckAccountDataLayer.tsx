import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { useMemberQuery } from "../../../hooks/member";
import { useAccessFlags } from "../../../hooks/useAccessFlags";
import { goForward } from "../../../utilities/navigation";
import { AsyncContent } from "../../asyncContent";
import type { StepProps } from "../Checkin.types";
import { StepFrame } from "../StepFrame";
import { gymQuery, userQuery } from "./CheckAccount.operations";
import { getCheckinAccess } from "./CheckAccount.utils";

type CheckAccountProps = StepProps & {
  /**
   * Whether this is the current step. The component stays mounted afterwards, because a late response can
   * still turn the member away.
   */
  isShown: boolean;
  selectedGymId: number;
};

/**
 * Checks whether the member has access to the venue. If so, shows the next step. Otherwise closes the modal
 * and shows the plans that the member can buy.
 */
export const CheckAccountDataLayer = ({ isShown, onClose, selectedGymId, setScreen }: CheckAccountProps) => {
  const navigation = useNavigation();
  const { accessFlags, isLoading } = useAccessFlags();
  const gym = useQuery(gymQuery, { variables: { id: selectedGymId } });
  const user = useMemberQuery(userQuery);
  const access = getCheckinAccess({
    gym: gym.data?.gym,
    hasFailed: Boolean(gym.error ?? user.error),
    isLoading: isLoading || gym.loading || user.loading,
    selectedGymId,
    user: user.data?.user,
  });
  const handleAccess = useEffectEvent(() => {
    if (access === "ALLOWED" && isShown) setScreen("SELECT_CLASS");
    if (access !== "DENIED") return;
    onClose();
    const arePlansHidden = accessFlags.includes("HIDE_VIRTUAL_PLAN");
    goForward({ navigation, routeName: arePlansHidden ? "TesvaraVenuePass" : "Subscriptions" });
  });
  useEffect(() => handleAccess(), [access]);
  if (!isShown) return null;
  return (
    <StepFrame onClose={onClose}>
      <AsyncContent hasFailed={access === "FAILED"} isLoading={access !== "FAILED"}>
        {null}
      </AsyncContent>
    </StepFrame>
  );
};

import { useNavigation, useRoute } from "@react-navigation/native";
import { Checkin } from "../../../components/checkin";
import { useAuthorizedUserId } from "../../../hooks/member";
import { generateCheckAuthentication } from "../../../utilities/navigation";
import { CheckinSection } from "./CheckinSection";
import type { CheckinSectionGym } from "./CheckinSection.fragments";

type CheckinSectionDataLayerProps = CheckinSectionGym & {
  closeCheckin: () => void;
  isCheckinOpen: boolean;
  openCheckin: () => void;
};

/** Whoever stands at the venue checks in here. */
export const CheckinSectionDataLayer = ({
  closeCheckin,
  id,
  isCheckinOpen,
  isOpen,
  openCheckin,
}: CheckinSectionDataLayerProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const route = useRoute();
  return (
    <>
      <CheckinSection
        isOpen={isOpen}
        openCheckin={generateCheckAuthentication({
          authorizedUserId,
          callback: openCheckin,
          navigation,
          route,
        })}
      />
      <Checkin gymId={id} isOpen={isCheckinOpen} onClose={closeCheckin} />
    </>
  );
};

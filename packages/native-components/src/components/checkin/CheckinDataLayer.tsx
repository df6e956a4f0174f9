import type { ErrorLike } from "@apollo/client";
import { alert, permissions } from "@quorvale/device";
import { useSelectedPeople } from "@quorvale/hooks";
import { useRef, useState } from "react";
import { GRAPHQL_ERROR_PREFIX } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import type { FriendPerson } from "../friend";
import { Checkin } from "./Checkin";
import type { ClassChoice, Party, Step } from "./Checkin.types";
import type { CheckinConfirmation } from "./sendCheckin";
import { showCheckinError } from "./showCheckinError";
import { useSendCheckin } from "./useSendCheckin";

export type CheckinProps = {
  /** The id of the venue, if the caller already knows it. */
  gymId?: number;
  onClose: () => void;
};

const NO_VISITS_LEFT = `${GRAPHQL_ERROR_PREFIX}: No remaining visits for this location`;
const CLASS_IS_FULL = `${GRAPHQL_ERROR_PREFIX}: Bummer – looks like this class is already full!`;

export const CheckinDataLayer = ({ gymId, onClose }: CheckinProps) => {
  const [screen, setScreen] = useState<Step>(gymId == null ? "FIND_CLOSEST_VENUE" : "CHECK_ACCOUNT");
  const [selectedGymId, selectGym] = useState(gymId ?? null);
  const [selectedClassId, selectClass] = useState<ClassChoice | null>(null);
  const [selectedDependents, { setToggle: selectDependents }] = useSelectedPeople<FriendPerson>();
  const [onlyDependents, setOnlyDependents] = useState(false);
  const [success, setSuccess] = useState<CheckinConfirmation | null>(null);
  /**
   * Whether a check-in at the selected venue has been sent. After that, the app no longer checks separately
   * whether the member has access to the venue, because the response shows it.
   */
  const [isSent, setIsSent] = useState(false);
  const sendCheckin = useSendCheckin();
  const locationRequest = useRef<Promise<unknown>>(null);

  const handleError = (error: ErrorLike) => {
    if (error.message === NO_VISITS_LEFT) setScreen("NO_VISITS");
    else if (error.message === CLASS_IS_FULL) {
      alert(
        "This class is full",
        "This class has reached its maximum capacity and is unavailable for check in",
      );
    } else showCheckinError(error);
  };
  const [onCheckin, checkinIsLoading] = useExclusiveAction(async (party: Party) => {
    if (selectedGymId === null || selectedClassId === null) return;
    setIsSent(true);
    const result = await sendCheckin({ classId: selectedClassId, gymId: selectedGymId, party });
    if (result?.error) handleError(result.error);
    else if (result) {
      setSuccess(result);
      setScreen("SUCCESS");
    }
  });
  return (
    <Checkin
      // Ask for the location permission only once, even if the member returns to the first step. On Android,
      // a second denial would block the permission permanently.
      requestLocationPermission={() => {
        // The React Compiler would skip this component because of `??=`.
        if (!locationRequest.current) locationRequest.current = permissions.request("location");
        return locationRequest.current;
      }}
      checkinIsLoading={checkinIsLoading}
      isSent={isSent}
      onCheckin={onCheckin}
      // Keep the modal open until the response arrives, because a check-in uses up one of the member's
      // visits.
      onClose={checkinIsLoading ? () => {} : onClose}
      onlyDependents={onlyDependents}
      screen={screen}
      selectClass={selectClass}
      selectDependents={selectDependents}
      selectedClassId={selectedClassId}
      selectedDependents={selectedDependents}
      selectedGymId={selectedGymId}
      selectGym={(id) => {
        selectGym(id);
        setIsSent(false);
      }}
      setOnlyDependents={setOnlyDependents}
      setScreen={setScreen}
      success={success}
    />
  );
};

/*
 * Shows the check-in as a series of steps in one full-screen modal, chosen by `screen`. It holds
 * no state of its own: the steps receive the selections and their setters as props, and move on by
 * calling `setScreen`. For steps that need access to the venue, the access check is mounted next
 * to the current step, so it can finish while the member is already choosing a class.
 */
import type { FriendPerson } from "../friend";
import { FullScreenModal, ModalStep } from "../modalBase";
import type { ClassChoice, Party, Step } from "./Checkin.types";
import { CheckAccount } from "./checkAccount";
import { FindClosestVenue } from "./findClosestVenue";
import { FindMyClass } from "./findMyClass";
import { NoVisits } from "./NoVisits";
import { SelectDependentsDataLayer } from "./SelectDependentsDataLayer";
import { Success } from "./Success";
import { SelectClass } from "./selectClass";
import { SelectVenue } from "./selectVenue";
import type { CheckinConfirmation } from "./sendCheckin";

type CheckinProps = {
  requestLocationPermission: () => Promise<unknown>;
  checkinIsLoading: boolean;
  /** Whether a check-in at the selected venue has been sent. */
  isSent: boolean;
  onCheckin: (party: Party) => void;
  onClose: () => void;
  onlyDependents: boolean;
  screen: Step;
  selectClass: (choice: ClassChoice | null) => void;
  selectDependents: (person: FriendPerson) => void;
  selectedClassId: ClassChoice | null;
  selectedDependents: readonly FriendPerson[];
  selectedGymId: number | null;
  selectGym: (id: number) => void;
  setOnlyDependents: (onlyDependents: boolean) => void;
  setScreen: (step: Step) => void;
  success: CheckinConfirmation | null;
};

/** The steps that are only open to members with access to the selected venue. */
const STEPS_REQUIRING_ACCESS: readonly Step[] = [
  "CHECK_ACCOUNT",
  "FIND_MY_CLASS",
  "SELECT_CLASS",
  "SELECT_DEPENDENTS",
];

/**
 * The order of the checks matters. `SELECT_VENUE` comes first, because it works without a selected
 * venue. Every other step falls back to finding the closest venue if none is selected, which also
 * narrows `selectedGymId` to a number for the steps below.
 */
const CurrentStep = (props: Omit<CheckinProps, "isSent">) => {
  const { onClose, screen, selectedGymId, success } = props;
  if (screen === "SELECT_VENUE") return <SelectVenue {...props} />;
  if (screen === "FIND_CLOSEST_VENUE" || selectedGymId === null) return <FindClosestVenue {...props} />;
  switch (screen) {
    case "FIND_MY_CLASS":
      return <FindMyClass {...props} selectedGymId={selectedGymId} />;
    case "SELECT_CLASS":
      return <SelectClass {...props} selectedGymId={selectedGymId} />;
    case "SELECT_DEPENDENTS":
      return <SelectDependentsDataLayer {...props} />;
    case "NO_VISITS":
      return <NoVisits {...props} />;
    case "SUCCESS":
      return success && <Success {...success} onClose={onClose} />;
  }
};

/**
 * The `key` on `ModalStep` remounts it whenever the step changes, so local state of one step
 * doesn't leak into the next.
 */
export const Checkin = ({ isSent, ...props }: CheckinProps) => {
  const { onClose, screen, selectedGymId, setScreen } = props;
  // Sending a check-in unmounts the access check. Otherwise its late answer could close the modal
  // while the check-in is in flight.
  const needsAccessCheck = !isSent && STEPS_REQUIRING_ACCESS.includes(screen);
  return (
    <FullScreenModal animationType="slide" aria-label="Check In" onRequestClose={onClose}>
      {needsAccessCheck && selectedGymId !== null && (
        <CheckAccount
          isShown={screen === "CHECK_ACCOUNT"}
          onClose={onClose}
          selectedGymId={selectedGymId}
          setScreen={setScreen}
        />
      )}
      {/* The step "CHECK_ACCOUNT" is rendered by `CheckAccount` above. */}
      {screen !== "CHECK_ACCOUNT" && (
        <ModalStep key={screen}>
          <CurrentStep {...props} />
        </ModalStep>
      )}
    </FullScreenModal>
  );
};

import { useRef, useState } from "react";
import { ErrorBoundary } from "../errorBoundary";
import { FullScreenModal, ModalStep } from "../modalBase";
import type { Visit } from "./ActivityDetails.operations";
import { ActivityPickerStep } from "./ActivityPickerStep";
import { Comments } from "./comments";
import { Landing } from "./landing";
import { Privacy } from "./privacy";
import type { Step, SubStepProps } from "./steps";
import { TaggedFriends } from "./taggedFriends";

type ActivityDetailsProps = {
  /** Closes the modal without publishing the visit. */
  onPostpone: () => void;
  visit: Visit;
};

const subSteps = {
  ACTIVITY_PICKER: ActivityPickerStep,
  COMMENTS: Comments,
  PRIVACY: Privacy,
  TAGGED_FRIENDS: TaggedFriends,
};

const Steps = ({
  backHandlerRef,
  onPostpone,
  visit,
}: ActivityDetailsProps & Pick<SubStepProps, "backHandlerRef">) => {
  const [screen, setScreen] = useState<Step>("LANDING");
  const SubStep = screen === "LANDING" ? null : subSteps[screen];
  return (
    <>
      {/* Keep the first step mounted while another step is open, so that its state isn't lost. */}
      <ModalStep isShown={!SubStep}>
        <Landing onPostpone={onPostpone} setScreen={setScreen} visit={visit} />
      </ModalStep>
      {SubStep && (
        <ModalStep key={screen}>
          <SubStep backHandlerRef={backHandlerRef} setScreen={setScreen} visit={visit} />
        </ModalStep>
      )}
    </>
  );
};

/**
 * The modal in which a member adds details to a visit and publishes it. It only closes once no visit is
 * waiting to be published or postponed. The phone's back button just returns to the first step.
 */
export const ActivityDetails = (props: ActivityDetailsProps) => {
  const backHandlerRef = useRef<() => void>(null);
  return (
    <FullScreenModal
      animationType="slide"
      aria-label="Activity Details"
      onRequestClose={() => backHandlerRef.current?.()}
    >
      <ErrorBoundary key={props.visit.id} onError={props.onPostpone} screenName="ActivityDetails">
        <Steps {...props} backHandlerRef={backHandlerRef} />
      </ErrorBoundary>
    </FullScreenModal>
  );
};

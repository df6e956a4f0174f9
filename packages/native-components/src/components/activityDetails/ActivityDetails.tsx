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
      {/* The first step stays mounted, so that members who return from another step find it as they left it. */}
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
 * The modal in which a member adds details to a visit and publishes it. The phone's back button leads back to the first step, but
 * never closes the modal. The modal closes only once the visit is published or postponed. If another visit is waiting by then,
 * the modal stays open and shows that one.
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

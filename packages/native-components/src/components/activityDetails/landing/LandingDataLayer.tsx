import { tellRefusal } from "../hooks/tellRefusal";
import { useTaggedUsers } from "../hooks/useTaggedUsers";
import type { StepProps } from "../steps";
import { Landing } from "./Landing";
import { usePublish } from "./usePublish";

export const LandingDataLayer = ({ onPutOff, ...step }: StepProps & { onPutOff: () => void }) => {
  const { others, setTagged, tagged, waitForAnswer } = useTaggedUsers(step.visit, tellRefusal);
  const { isPrivate, isPublishing, publish } = usePublish({
    onPutOff,
    visit: step.visit,
    waitForTags: waitForAnswer,
  });
  return (
    <Landing
      {...step}
      isPrivate={isPrivate}
      isPublishing={isPublishing}
      onAddUser={(user) => setTagged([...tagged, user])}
      onClose={() => void publish(true)}
      onRemoveUser={({ id }) => setTagged(tagged.filter((user) => user.id !== id))}
      onSave={() => void publish(false)}
      others={others}
      tagged={tagged}
    />
  );
};

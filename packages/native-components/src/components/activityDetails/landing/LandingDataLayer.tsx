import { showSaveError } from "../hooks/showSaveError";
import { useChangePhoto } from "../hooks/useChangePhoto";
import { useTaggedUsers } from "../hooks/useTaggedUsers";
import type { StepProps } from "../steps";
import { Landing } from "./Landing";
import { usePublishVisit } from "./usePublishVisit";

export const LandingDataLayer = ({ onPostpone, ...step }: StepProps & { onPostpone: () => void }) => {
  const { others, setTagged, tagged, waitForSave } = useTaggedUsers(step.visit, showSaveError);
  const [changePhoto, isUploading] = useChangePhoto(step.visit);
  const { isPrivate, isPublishing, publish } = usePublishVisit({
    onPostpone,
    visit: step.visit,
    waitForTags: waitForSave,
  });
  return (
    <Landing
      {...step}
      isPrivate={isPrivate}
      isPublishing={isPublishing}
      isUploading={isUploading}
      onAddUser={(user) => setTagged([...tagged, user])}
      onChangePhoto={changePhoto}
      onClose={() => void publish(true)}
      onRemoveUser={({ id }) => setTagged(tagged.filter((user) => user.id !== id))}
      onSave={() => void publish(false)}
      others={others}
      tagged={tagged}
    />
  );
};

import { showSaveError } from "../hooks/showSaveError";
import { useChangePhoto } from "../hooks/useChangePhoto";
import { useTaggedUsers } from "../hooks/useTaggedUsers";
import type { StepProps } from "../steps";
import { Landing } from "./Landing";
import { usePublishVisit } from "./usePublishVisit";

export const LandingDataLayer = ({ onPostpone, ...stepProps }: StepProps & { onPostpone: () => void }) => {
  const { untaggedAttendees, setTagged, tagged, waitForSave } = useTaggedUsers(
    stepProps.visit,
    showSaveError,
  );
  const [changePhoto, isUploading] = useChangePhoto(stepProps.visit);
  const { isPrivate, isPublishing, publish } = usePublishVisit({
    onPostpone,
    visit: stepProps.visit,
    waitForTags: waitForSave,
  });
  return (
    <Landing
      {...stepProps}
      isPrivate={isPrivate}
      isPublishing={isPublishing}
      isUploading={isUploading}
      onAddUser={(user) => setTagged([...tagged, user])}
      onChangePhoto={changePhoto}
      onClose={() => void publish(true)}
      onRemoveUser={({ id }) => setTagged(tagged.filter((user) => user.id !== id))}
      onSave={() => void publish(false)}
      untaggedAttendees={untaggedAttendees}
      tagged={tagged}
    />
  );
};

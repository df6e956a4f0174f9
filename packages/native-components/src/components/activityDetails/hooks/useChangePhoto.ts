import { graphql, useSendMutation } from "../../../graphql";
import { useExclusiveAction } from "../../../hooks/useExclusiveAction";
import type { Visit } from "../ActivityDetails.operations";
import { showSaveError } from "./showSaveError";
import { useSendVisitChange } from "./useSendVisitChange";

const uploadPhotoMutation = graphql(`
  mutation ActivityDetails_uploadCheckinPhoto($input: UploadCheckinPhotoInput!) {
    uploadCheckinPhoto(input: $input) { id photos }
  }
`);

/**
 * Returns a function that changes the visit's photo, and whether a photo is being sent. The function takes
 * the new photo as Base64 text, or null to remove the photo.
 */
export const useChangePhoto = ({ id, photos }: Visit) => {
  const sendChange = useSendVisitChange(id);
  const [sendPhoto] = useSendMutation(uploadPhotoMutation);
  return useExclusiveAction(async (photo: string | null) => {
    const { error } = await sendChange(
      () => sendPhoto({ input: { id, photo } }),
      (visit) => visit?.photos?.[0] !== photos?.[0],
    );
    if (error) showSaveError(error, "Your photo wasn’t saved");
  });
};

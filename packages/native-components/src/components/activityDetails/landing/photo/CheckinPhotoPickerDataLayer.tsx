import { useActionSheet } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import { graphql, useSendMutation } from "../../../../graphql";
import { useOnePress } from "../../../../hooks/useOnePress";
import { generateOpenRetakePhotoOptions, generateOpenTakePhotoOptions } from "../../../../utilities/device";
import { tellRefusal } from "../../hooks/tellRefusal";
import { useSendChange } from "../../hooks/useSendChange";
import { CheckinPhotoPicker } from "./CheckinPhotoPicker";

const uploadPhotoMutation = graphql(`
  mutation ActivityDetails_uploadCheckinPhoto($input: UploadCheckinPhotoInput!) {
    uploadCheckinPhoto(input: $input) { id photos }
  }
`);

const imagePickerOptions = { cropping: true, height: 500, includeBase64: true, width: 1500 };

type CheckinPhotoPickerDataLayerProps = { checkinId: number; checkinPhoto?: string };

export const CheckinPhotoPickerDataLayer = ({
  checkinId,
  checkinPhoto,
}: CheckinPhotoPickerDataLayerProps) => {
  const { showActionSheetWithOptions } = useActionSheet();
  const [isCaptureOn, { setClosed: closeCapture, setOpen: openCapture }] = useIsOpen(false);
  const sendChange = useSendChange(checkinId);
  const [sendPhoto] = useSendMutation(uploadPhotoMutation);
  const [changePhoto, isUploading] = useOnePress(async (photo: string | null) => {
    const { error } = await sendChange(
      () => sendPhoto({ input: { id: checkinId, photo } }),
      (visit) => visit?.photos?.[0] !== checkinPhoto,
    );
    if (error) tellRefusal(error, "Your photo");
  });
  const uploadPhoto = ({ input: { photo } }: { input: { photo: string } }) => changePhoto(photo);
  const openTakePhotoOptions = generateOpenTakePhotoOptions({
    imagePickerOptions,
    openCapture,
    showActionSheetWithOptions,
    uploadPhoto,
  });
  const openRetakePhotoOptions = generateOpenRetakePhotoOptions({
    openTakePhotoOptions,
    removePhoto: () => void changePhoto(null),
    showActionSheetWithOptions,
  });
  return (
    <CheckinPhotoPicker
      checkinPhoto={checkinPhoto}
      closeCapture={closeCapture}
      isCaptureOn={isCaptureOn}
      isUploading={isUploading}
      onPress={checkinPhoto ? openRetakePhotoOptions : openTakePhotoOptions}
      uploadPhoto={uploadPhoto}
    />
  );
};

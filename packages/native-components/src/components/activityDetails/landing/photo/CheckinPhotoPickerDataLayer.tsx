import { useActionSheet } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import { generateOpenRetakePhotoOptions, generateOpenTakePhotoOptions } from "../../../../utilities/device";
import { CheckinPhotoPicker } from "./CheckinPhotoPicker";

const imagePickerOptions = { cropping: true, height: 500, includeBase64: true, width: 1500 };

type CheckinPhotoPickerDataLayerProps = {
  checkinPhoto?: string;
  isUploading: boolean;
  /** Called with the new photo as Base64 text, or with null to remove the photo. */
  onChange: (photo: string | null) => Promise<void>;
};

export const CheckinPhotoPickerDataLayer = ({
  checkinPhoto,
  isUploading,
  onChange,
}: CheckinPhotoPickerDataLayerProps) => {
  const { showActionSheetWithOptions } = useActionSheet();
  const [isCaptureOn, { setClosed: closeCapture, setOpen: openCapture }] = useIsOpen(false);
  const uploadPhoto = ({ input: { photo } }: { input: { photo: string } }) => onChange(photo);
  const openTakePhotoOptions = generateOpenTakePhotoOptions({
    imagePickerOptions,
    openCapture,
    showActionSheetWithOptions,
    uploadPhoto,
  });
  const openRetakePhotoOptions = generateOpenRetakePhotoOptions({
    openTakePhotoOptions,
    removePhoto: () => void onChange(null),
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

import { Image } from "react-native";
import { useThemeStyles } from "../../../../hooks/useTheme";
import type { UploadPhoto } from "../../../../utilities/device";
import { getVisitPhotoUrl } from "../../../../utilities/urls";
import { CapturePhoto } from "../../../capturePhoto";
import { Picture } from "../../../picture";
import { Touchable } from "../../../touchable";
import { stylesheets } from "./CheckinPhotoPicker.styles";

type CheckinPhotoPickerProps = {
  checkinPhoto?: string;
  closeCapture: () => void;
  isCaptureOn: boolean;
  isUploading: boolean;
  onPress: () => void;
  uploadPhoto: UploadPhoto;
};

const { main } = stylesheets;

const cameraIcon = {
  paths: [
    "M4 4H7L9 2H15L17 4H20A2 2 0 0 1 22 6V18A2 2 0 0 1 20 20H4A2 2 0 0 1 2 18V6A2 2 0 0 1 4 4M12 7A5 5 0 0 0 7 12 5 5 0 0 0 12 17 5 5 0 0 0 17 12 5 5 0 0 0 12 7M12 9A3 3 0 0 1 15 12 3 3 0 0 1 12 15 3 3 0 0 1 9 12 3 3 0 0 1 12 9Z",
  ],
};

export const CheckinPhotoPicker = ({
  checkinPhoto,
  closeCapture,
  isCaptureOn,
  isUploading,
  onPress,
  uploadPhoto,
}: CheckinPhotoPickerProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <>
      <Touchable
        aria-busy={isUploading}
        aria-label={checkinPhoto ? "Change photo" : "Add photo"}
        isSending={isUploading}
        onPress={onPress}
        style={!checkinPhoto && themed("square")}
      >
        {checkinPhoto ? (
          <Image source={{ uri: getVisitPhotoUrl(checkinPhoto) ?? undefined }} style={main.photo} />
        ) : (
          <Picture height={32} source={cameraIcon} width={32} />
        )}
      </Touchable>
      {isCaptureOn && <CapturePhoto onClose={closeCapture} uploadPhoto={uploadPhoto} />}
    </>
  );
};

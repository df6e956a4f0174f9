/*
 * Draws the photo box of the template form as a button that opens the options for adding or
 * replacing the photo. The parent holds the photo: a new one, from the action sheet or from
 * `CapturePhoto`, goes to `setPhoto` and is displayed once it comes back as `photo`.
 */
import { type PhotoPickerOptions, useActionSheet } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import { Image } from "react-native";
import { assets } from "../../assets";
import { CapturePhoto } from "../../components/capturePhoto";
import { Picture } from "../../components/picture";
import { Touchable } from "../../components/touchable";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateOpenTakePhotoOptions, type UploadPhoto } from "../../utilities/device";
import { getSquarePhotoUrl } from "../../utilities/urls";
import { PHOTO_SIZE, stylesheets } from "./ClassForm.styles";
import { isStoredPhoto } from "./ClassForm.utils";

type FileInputProps = {
  photo?: string | null;
  setPhoto: UploadPhoto;
};

/**
 * Base64 is required, because `getPhotoUri` treats whatever isn't an "https" URL as JPEG data.
 * Equal sides give a square crop.
 */
const imagePickerOptions: PhotoPickerOptions = {
  cropping: true,
  height: 1200,
  includeBase64: true,
  width: 1200,
};

/**
 * Base64 text needs the data prefix before `Image` can show it. `getSquarePhotoUrl` may return
 * null, which `uri` doesn't accept, so it becomes undefined.
 */
const getPhotoUri = (photo: string): string | undefined =>
  isStoredPhoto(photo)
    ? (getSquarePhotoUrl(photo, PHOTO_SIZE) ?? undefined)
    : `data:image/jpg;base64,${photo}`;

/** Shows the template's photo. A press lets the instructor take or choose another one. */
export const FileInput = ({ photo, setPhoto }: FileInputProps) => {
  const themed = useThemeStyles(stylesheets);
  const { showActionSheetWithOptions } = useActionSheet();
  const [isCaptureOn, { setClosed: closeCapture, setOpen: openCapture }] = useIsOpen(false);
  return (
    <>
      <Touchable
        aria-label={photo ? "Change photo" : "Add photo"}
        onPress={generateOpenTakePhotoOptions({
          imagePickerOptions,
          openCapture,
          showActionSheetWithOptions,
          uploadPhoto: setPhoto,
        })}
        style={themed("photoBox")}
      >
        {photo ? (
          <Image resizeMode="contain" source={{ uri: getPhotoUri(photo) }} style={stylesheets.main.photo} />
        ) : (
          <Picture height={24} source={assets.addImage} width={24} />
        )}
      </Touchable>
      {isCaptureOn && <CapturePhoto onClose={closeCapture} uploadPhoto={setPhoto} />}
    </>
  );
};

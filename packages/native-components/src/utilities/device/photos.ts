import { type ActionSheets, alert, type PhotoPickerOptions, photoLibrary } from "@quorvale/device";
import { isWeb } from "../platform";
import { promptOpenSettings } from "./promptOpenSettings";

const TAKE_PHOTO = "Take Photo";
const USE_CAMERA_ROLL = "Use Camera Roll";
const CHANGE_IMAGE = "Change Image";
const REMOVE_IMAGE = "Remove Image";
const CANCEL = "Cancel";

const takePhotoOptions = [TAKE_PHOTO, USE_CAMERA_ROLL, CANCEL];
const retakePhotoOptions = [CHANGE_IMAGE, REMOVE_IMAGE, CANCEL];

export const defaultOptions: PhotoPickerOptions = {
  cropperCircleOverlay: true,
  cropping: true,
  height: 300,
  includeBase64: true,
  width: 300,
};

/**
 * A function that uploads a photo in Base64 format. If the upload fails, the function itself shows an error
 * message.
 */
export type UploadPhoto = (variables: { input: { photo: string } }) => unknown;

type TakePhotoOptions = {
  imagePickerOptions?: PhotoPickerOptions | null;
  /** Opens the app's own camera screen, which also uploads the photo. */
  openCapture: () => void;
  uploadPhoto: UploadPhoto;
};

type RetakePhotoOptions = { openTakePhotoOptions: () => void; removePhoto: () => void };

type ActionSheet = Pick<ActionSheets, "showActionSheetWithOptions">;

export const pickAndUploadPhoto = async ({
  imagePickerOptions,
  uploadPhoto,
}: Omit<TakePhotoOptions, "openCapture">): Promise<void> => {
  try {
    const { data } = await photoLibrary.openPicker(imagePickerOptions ?? defaultOptions);
    await uploadPhoto({ input: { photo: data } });
  } catch (error) {
    const reason = error instanceof Error ? error.message : undefined;
    if (reason === "User cancelled image selection") return;
    if (reason === "User did not grant library permission.") {
      promptOpenSettings("No access to your photos", "Allow access to your photos in your phone’s settings.");
    } else if (reason === "The photo can't be read") {
      alert("This photo can’t be read", "Please choose a different photo, such as a JPEG or PNG.");
    } else {
      alert("Error", "Please try again");
    }
  }
};

const generateHandleTakePhotoActionSheetPress =
  ({ openCapture, ...options }: TakePhotoOptions) =>
  async (index?: number): Promise<void> => {
    const selectedOption = takePhotoOptions[index ?? -1];
    if (selectedOption === TAKE_PHOTO) openCapture();
    if (selectedOption === USE_CAMERA_ROLL) await pickAndUploadPhoto(options);
  };

/**
 * Creates a handler that lets the user take or choose a photo. The web site opens the browser's own picker,
 * which also offers the camera on phones.
 */
export const generateOpenTakePhotoOptions =
  ({ showActionSheetWithOptions, ...options }: TakePhotoOptions & ActionSheet) =>
  (): void => {
    if (isWeb) return void pickAndUploadPhoto(options);
    showActionSheetWithOptions(
      { options: takePhotoOptions, cancelButtonIndex: takePhotoOptions.indexOf(CANCEL) },
      generateHandleTakePhotoActionSheetPress(options),
    );
  };

const generateHandleRetakePhotoActionSheetPress =
  ({ openTakePhotoOptions, removePhoto }: RetakePhotoOptions) =>
  (index?: number): void => {
    const selectedOption = retakePhotoOptions[index ?? -1];
    if (selectedOption === CHANGE_IMAGE) openTakePhotoOptions();
    if (selectedOption === REMOVE_IMAGE) removePhoto();
  };

export const generateOpenRetakePhotoOptions =
  ({ showActionSheetWithOptions, ...options }: RetakePhotoOptions & ActionSheet) =>
  (): void =>
    showActionSheetWithOptions(
      {
        options: retakePhotoOptions,
        cancelButtonIndex: retakePhotoOptions.indexOf(CANCEL),
        destructiveButtonIndex: retakePhotoOptions.indexOf(REMOVE_IMAGE),
      },
      generateHandleRetakePhotoActionSheetPress(options),
    );

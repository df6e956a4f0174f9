import { type CameraHandle, crashReports } from "@quorvale/device";
import type { UploadPhoto } from "../../utilities/device";

type Options = {
  camera: CameraHandle;
  /** Returns whether the camera is still open. If not, the photo is discarded. */
  isStillOpen: () => boolean;
  onClose?: () => void;
  uploadPhoto?: UploadPhoto;
};

/** Takes a photo, passes it to `uploadPhoto` and closes the camera without waiting for the upload. */
export const generateCapturePhoto =
  ({ camera, isStillOpen, onClose, uploadPhoto }: Options) =>
  async (): Promise<void> => {
    try {
      const { base64 } = await camera.takePictureAsync({ base64: true, quality: 0.5 });
      if (!isStillOpen()) return;
      uploadPhoto?.({ input: { photo: base64 } });
      onClose?.();
    } catch (error) {
      // The camera stays open so that the user can try again.
      crashReports.report(error);
    }
  };

import { type CameraHandle, crashReports } from "@quorvale/device";
import type { UploadPhoto } from "../../utilities/device";

type Options = {
  camera: CameraHandle;
  /** Whether the person still waits for the picture. */
  isStillOpen: () => boolean;
  onClose?: () => void;
  uploadPhoto?: UploadPhoto;
};

/** Takes one photo, hands it over and closes the camera, which doesn't wait for the upload. */
export const generateCapturePhoto =
  ({ camera, isStillOpen, onClose, uploadPhoto }: Options) =>
  async (): Promise<void> => {
    try {
      const { base64 } = await camera.takePictureAsync({ base64: true, quality: 0.5 });
      if (!isStillOpen()) return;
      uploadPhoto?.({ input: { photo: base64 } });
      onClose?.();
    } catch (error) {
      // The camera stays open for another try.
      crashReports.report(error);
    }
  };

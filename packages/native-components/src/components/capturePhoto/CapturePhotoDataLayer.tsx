import { useIsOpen } from "@quorvale/hooks";
import { CapturePhoto, type CapturePhotoProps } from "./CapturePhoto";

/**
 * The app's own full-screen camera. It is open for as long as it is rendered, and starts with the front
 * camera.
 */
export const CapturePhotoDataLayer = (props: CapturePhotoProps) => {
  const [isBackFacing, { toggle }] = useIsOpen(false);
  return <CapturePhoto {...props} isBackFacing={isBackFacing} onFlip={toggle} />;
};

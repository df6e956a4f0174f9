import { useIsOpen } from "@quorvale/hooks";
import { CapturePhoto, type CapturePhotoProps } from "./CapturePhoto";

/** The app's own camera over the whole window. It is there as long as its caller draws it, the front camera first. */
export const CapturePhotoDataLayer = (props: CapturePhotoProps) => {
  const [isBackFacing, { toggle }] = useIsOpen(false);
  return <CapturePhoto {...props} isBackFacing={isBackFacing} onFlip={toggle} />;
};

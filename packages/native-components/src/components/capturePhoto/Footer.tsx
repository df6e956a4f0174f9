/*
 * Draws the controls below the camera image: cancel, take a photo and flip the lens. A press on
 * the ring runs the capture handler, which hands the photo to `uploadPhoto` and then calls the
 * same `onClose` as the cancel button.
 */
import { colors } from "@quorvale/colors";
import type { CameraHandle } from "@quorvale/device";
import { useIsMounted } from "@quorvale/hooks";
import { View } from "react-native";
import { assets } from "../../assets";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import type { UploadPhoto } from "../../utilities/device";
import { Picture } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { styles } from "./CapturePhoto.styles";
import { generateCapturePhoto } from "./CapturePhoto.utils";

type FooterProps = {
  camera: CameraHandle;
  insets?: { bottom?: number };
  onClose?: () => void;
  onFlip?: () => void;
  uploadPhoto?: UploadPhoto;
};

export const Footer = ({ camera, insets, onClose, onFlip, uploadPhoto }: FooterProps) => {
  // This is a ref, because `isStillOpen` has to read it after the picture was taken. If the user
  // cancels in the meantime, the footer unmounts and the photo is dropped.
  const isMounted = useIsMounted();
  // The promise covers the capture but not the upload, so a slow upload doesn't keep the ring
  // disabled.
  const [capture, isCapturing] = useExclusiveAction(() =>
    generateCapturePhoto({ camera, isStillOpen: () => isMounted.current, onClose, uploadPhoto })(),
  );
  return (
    <View style={[styles.footer, { paddingBottom: insets?.bottom }]}>
      <Touchable onPress={onClose} style={styles.side}>
        <Text style={styles.cancelText}>Cancel</Text>
      </Touchable>
      <Touchable aria-label="Take photo" disabled={isCapturing} onPress={capture} style={styles.ring}>
        <View style={styles.disc} />
      </Touchable>
      <Touchable
        aria-label="Flip camera"
        hitSlop={{ bottom: 6, top: 6 }}
        onPress={onFlip}
        style={styles.side}
      >
        <Picture color={colors.white[900]} height={32} source={assets.flip} width={32} />
      </Touchable>
    </View>
  );
};

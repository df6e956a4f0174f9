/*
 * Shows the live camera in a full-screen modal that slides in. The parent owns the choice of lens
 * and passes it in as `isBackFacing`. The camera handle comes from `CameraView` through its render
 * function and goes straight to the footer, which takes the photo and triggers the upload.
 */
import { CameraView, SystemBars } from "@quorvale/device";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { UploadPhoto } from "../../utilities/device";
import { FullScreenModal } from "../modalBase";
import { styles } from "./CapturePhoto.styles";
import { Footer } from "./Footer";

export type CapturePhotoProps = {
  onClose?: () => void;
  uploadPhoto?: UploadPhoto;
};

type CapturePhotoViewProps = CapturePhotoProps & { isBackFacing: boolean; onFlip: () => void };

/**
 * `onClose` also serves as the modal's close request, such as the back button on Android.
 */
export const CapturePhoto = ({ isBackFacing, onClose, onFlip, uploadPhoto }: CapturePhotoViewProps) => {
  const insets = useSafeAreaInsets();
  return (
    <FullScreenModal animationType="slide" aria-label="Camera" onRequestClose={onClose}>
      <View style={styles.container}>
        <SystemBars content="light" />
        <CameraView style={styles.camera} type={isBackFacing ? "back" : "front"}>
          {({ camera }) => (
            <Footer
              camera={camera}
              insets={insets}
              onClose={onClose}
              onFlip={onFlip}
              uploadPhoto={uploadPhoto}
            />
          )}
        </CameraView>
      </View>
    </FullScreenModal>
  );
};

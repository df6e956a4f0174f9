import { colors } from "@quorvale/colors";
import type { ReactNode } from "react";
import { View } from "react-native";
import { assets } from "../../assets";
import type { UploadPhoto } from "../../utilities/device";
import { CapturePhoto } from "../capturePhoto";
import { ContactImage } from "../contactImage";
import { Picture } from "../picture";
import { Touchable } from "../touchable";
import { badgeStyles, iconSizes, styles } from "./UploadUserPhoto.styles";

export type UploadUserPhotoProps = {
  /** Replaces the round photo. */
  avatar?: ReactNode;
  /** Shown inside the button that changes the photo, for example a label. */
  children?: ReactNode;
  firstname?: string | null;
  lastname?: string | null;
  photo?: string | null;
  showIcon?: boolean;
  size?: keyof typeof badgeStyles;
};

type UploadUserPhotoViewProps = UploadUserPhotoProps & {
  closeCapture: () => void;
  isCaptureOn: boolean;
  /** Whether a new photo is being uploaded. The user can still replace it with another one. */
  isUploading: boolean;
  onPress: () => void;
  uploadPhoto: UploadPhoto;
};

export const UploadUserPhoto = ({
  avatar,
  children,
  closeCapture,
  isCaptureOn,
  isUploading,
  onPress,
  showIcon = true,
  size = "huge",
  uploadPhoto,
  ...user
}: UploadUserPhotoViewProps) => (
  <>
    <Touchable
      aria-busy={isUploading}
      aria-label="Change photo"
      onPress={onPress}
      style={isUploading && styles.uploading}
    >
      {avatar ?? <ContactImage size={size} user={user} />}
      {showIcon && (
        <View style={[styles.badge, badgeStyles[size]]}>
          <Picture color={colors.white[900]} source={assets.addImage} {...iconSizes[size]} />
        </View>
      )}
      {children}
    </Touchable>
    {isCaptureOn && <CapturePhoto onClose={closeCapture} uploadPhoto={uploadPhoto} />}
  </>
);

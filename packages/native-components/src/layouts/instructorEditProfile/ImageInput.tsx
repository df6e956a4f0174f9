import { colors } from "@quorvale/colors";
import { assets } from "../../assets";
import { Picture } from "../../components/picture";
import { Text } from "../../components/text";
import { UploadUserPhoto } from "../../components/uploadUserPhoto";
import { placeholderSize, styles } from "./InstructorProfile.styles";
import { RequiredAsterisk } from "./RequiredAsterisk";

type ImageInputProps = { hasMissingInfo: boolean; photo: string | null };

/** The instructor's photo. They can press it to choose a new one. */
export const ImageInput = ({ hasMissingInfo, photo }: ImageInputProps) => (
  <UploadUserPhoto photo={photo} showIcon={false}>
    {!photo && (
      <Picture
        color={colors.white[900]}
        source={assets.addImage}
        style={styles.placeholder}
        {...placeholderSize}
      />
    )}
    <Text style={styles.changePhoto}>
      Change Profile Photo
      <RequiredAsterisk isError={hasMissingInfo} />
    </Text>
  </UploadUserPhoto>
);

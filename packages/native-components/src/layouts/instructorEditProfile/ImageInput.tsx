/*
 * Builds the photo control at the top of the profile form. The upload component wraps everything
 * and receives the circle as its avatar, while the caption with its asterisk is passed as its
 * child.
 */
import { Image, View } from "react-native";
import { assets } from "../../assets";
import { Picture } from "../../components/picture";
import { Text } from "../../components/text";
import { UploadUserPhoto } from "../../components/uploadUserPhoto";
import { useThemeStyles } from "../../hooks/useTheme";
import { getSquarePhotoUrl } from "../../utilities/urls";
import { PHOTO_SIZE, photoStylesheets, styles } from "./InstructorProfile.styles";
import { RequiredAsterisk } from "./RequiredAsterisk";

/**
 * Despite its general name, `hasMissingInfo` is about the photo alone: the form passes whether
 * `missing.photo` is set.
 */
type ImageInputProps = { hasMissingInfo: boolean; photo: string | null };

/** The instructor's photo. They can press it to choose a new one. */
export const ImageInput = ({ hasMissingInfo, photo }: ImageInputProps) => {
  const themed = useThemeStyles(photoStylesheets);
  // Asks for the size at which the photo is drawn. Without a URL, the circle shows the icon for
  // adding an image instead.
  const uri = getSquarePhotoUrl(photo, PHOTO_SIZE);
  return (
    <UploadUserPhoto
      avatar={
        <View style={themed("circle")}>
          {uri ? (
            <Image resizeMode="contain" source={{ uri }} style={photoStylesheets.main.photo} />
          ) : (
            <Picture height={24} source={assets.addImage} width={24} />
          )}
        </View>
      }
      showIcon={false}
    >
      <Text style={styles.changePhoto}>
        Change Profile Photo
        <RequiredAsterisk isError={hasMissingInfo} />
      </Text>
    </UploadUserPhoto>
  );
};

/*
 * Shows the top of the class page in one of two forms: a plain header with a back button, or a
 * square with the picture, on which a locked class also gets its offer. The picture and the back
 * button's fallback route are both derived from the class.
 */
import { Image, View } from "react-native";
import { BackButton } from "../../../components/backButton";
import { Header } from "../../../components/header";
import { useThemeStyles } from "../../../hooks/useTheme";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { Offer } from "./offer";
import type { TopClass } from "./Top.fragments";
import { stylesheets } from "./Top.styles";
import { getBackupRoute, getPictureUrl } from "./Top.utils";

type TopProps = {
  classInstance: TopClass;
  /** Whether the class is a recording that the user may not watch. */
  isLocked: boolean;
  topPadding: number;
};

export const Top = ({ classInstance, isLocked, topPadding }: TopProps) => {
  const themed = useThemeStyles(stylesheets);
  const pictureUrl = getPictureUrl(classInstance);
  const backupRoute = getBackupRoute(classInstance);
  // A locked class keeps the square even without a picture, because the offer is shown in it.
  if (!pictureUrl && !isLocked) {
    return (
      <View style={{ paddingTop: topPadding }}>
        <Header backgroundColor="transparent" left={<BackButton {...backupRoute} />} />
      </View>
    );
  }
  // The square clips the enlarged picture: at a width of 400 it grows to 480, and 40 is cut off on
  // each side. The back button comes last so that it is drawn over the picture.
  return (
    <View style={themed("square")}>
      {pictureUrl && (
        <Image
          blurRadius={isLocked ? 25 : 0}
          resizeMode="cover"
          source={{ cache: "force-cache", uri: pictureUrl }}
          style={[stylesheets.main.picture, isLocked && stylesheets.main.pictureLocked]}
        />
      )}
      {isLocked && <Offer instructor2={classInstance.instructor2} />}
      <BackButton
        {...backupRoute}
        showOverlay
        style={[stylesheets.main.back, { top: topPadding + SCREEN_PADDING }]}
      />
    </View>
  );
};

import { Button } from "@quorvale/native-components/src/components/button";
import { Text } from "@quorvale/native-components/src/components/text";
import { View } from "react-native";
import { styles } from "./Overlay.styles";

/** Shown when the camera preview has crashed. */
export const PreviewErrorBanner = ({ onReopen }: { onReopen: () => void }) => (
  <View style={styles.banner}>
    <Text style={styles.whiteText}>Your stream preview quit unexpectedly.</Text>
    <Button color="white" onPress={onReopen} size="large" textStyle={styles.bannerButtonText}>
      Reopen Preview
    </Button>
  </View>
);

/*
 * Fills the screen with a photo on black and puts a round close button over it. `contain` keeps
 * the whole photo visible, whatever its shape. Without a photo, the black screen and the button
 * remain, so the user can still leave.
 */
import { colors } from "@quorvale/colors";
import { SystemBars } from "@quorvale/device";
import { Image, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { CloseButton } from "../../closeButton";

type PhotoModalProps = {
  onModalClose?: () => void;
  /** The photo's URL. */
  photo?: string | null;
};

/**
 * Sets the width and height of the button and, halved, its corner radius, which makes it a circle.
 */
const CLOSE_SIZE = 39;

/**
 * `close` has no `top` here, because it depends on the device's insets, which are only known
 * during rendering.
 */
const styles = StyleSheet.create({
  close: {
    backgroundColor: "rgba(0, 0, 0, 0.5)",
    borderRadius: CLOSE_SIZE / 2,
    height: CLOSE_SIZE,
    left: SCREEN_PADDING,
    position: "absolute",
    width: CLOSE_SIZE,
  },
  cross: { tintColor: colors.white[900] },
  photo: { flex: 1 },
  screen: { backgroundColor: "#000000", flex: 1 },
});

/** Shows a photo in full screen. */
export const PhotoModal = ({ onModalClose, photo }: PhotoModalProps) => {
  // The top inset is added to the padding, which keeps the button clear of a notch or status bar.
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <SystemBars content="light" />
      {photo && (
        <View accessible aria-label="Photo" role="img" style={styles.photo}>
          <Image resizeMode="contain" source={{ uri: photo }} style={styles.photo} />
        </View>
      )}
      <CloseButton
        iconStyle={styles.cross}
        onPress={onModalClose}
        style={[styles.close, { top: SCREEN_PADDING + insets.top }]}
      />
    </View>
  );
};

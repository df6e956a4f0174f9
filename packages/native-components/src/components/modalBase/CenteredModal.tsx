import { type FullScreenModalProps, KeyboardSpacer } from "@quorvale/device";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Backdrop } from "./Backdrop";
import { stylesheets } from "./CenteredModal.styles";
import { FullScreenModal } from "./FullScreenModal";

export type CenteredModalProps = FullScreenModalProps & {
  boxStyle?: StyleProp<ViewStyle>;
  /**
   * Whether the box moves up when the keyboard opens. A box with a scrolling form doesn't need this, because
   * the form makes room itself.
   */
  isAboveKeyboard?: boolean;
  /**
   * Called when the user presses beside the box. Also called by the phone's back button, unless
   * `onRequestClose` is given.
   */
  onCloseModal?: () => void;
};

/**
 * A modal with a rounded box in the middle of the screen. It only mounts when it opens, because browsers show
 * the last mounted modal on top.
 */
export const CenteredModal = ({
  boxStyle,
  children,
  isAboveKeyboard = false,
  onCloseModal,
  onRequestClose = onCloseModal,
  visible = false,
  ...props
}: CenteredModalProps) => {
  const themed = useThemeStyles(stylesheets);
  if (!visible) return null;
  return (
    <FullScreenModal {...props} onRequestClose={onRequestClose}>
      <View style={stylesheets.main.container}>
        <View style={themed("box", boxStyle)}>{children}</View>
        {isAboveKeyboard && <KeyboardSpacer />}
        <Backdrop onPress={onCloseModal} style={themed("overlay")} />
      </View>
    </FullScreenModal>
  );
};

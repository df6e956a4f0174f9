import { type FullScreenModalProps, KeyboardSpacer } from "@quorvale/device";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Backdrop } from "./Backdrop";
import { stylesheets } from "./CenteredModal.styles";
import { FullScreenModal } from "./FullScreenModal";

export type CenteredModalProps = FullScreenModalProps & {
  boxStyle?: StyleProp<ViewStyle>;
  /** The keyboard moves the box up as a whole. A box with a form that scrolls makes room in itself instead. */
  isAboveKeyboard?: boolean;
  /** Called by a press beside the box, and by the phone's back button unless that has an `onRequestClose`. */
  onCloseModal?: () => void;
};

/**
 * A window above everything that is open, with a rounded box in its middle. It is made anew each time it shows:
 * browsers stack windows in the order in which they were made.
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

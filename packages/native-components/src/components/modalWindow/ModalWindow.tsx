import { KeyboardRoom, type PhoneWindowProps } from "@quorvale/device";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { Backdrop } from "./Backdrop";
import { stylesheets } from "./ModalWindow.styles";
import { PhoneWindow } from "./PhoneWindow";

export type ModalWindowProps = PhoneWindowProps & {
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
export const ModalWindow = ({
  boxStyle,
  children,
  isAboveKeyboard = false,
  onCloseModal,
  onRequestClose = onCloseModal,
  visible = false,
  ...props
}: ModalWindowProps) => {
  const themed = useThemeStyles(stylesheets);
  if (!visible) return null;
  return (
    <PhoneWindow {...props} onRequestClose={onRequestClose}>
      <View style={stylesheets.main.window}>
        <View style={themed("box", boxStyle)}>{children}</View>
        {isAboveKeyboard && <KeyboardRoom />}
        <Backdrop onPress={onCloseModal} style={themed("overlay")} />
      </View>
    </PhoneWindow>
  );
};

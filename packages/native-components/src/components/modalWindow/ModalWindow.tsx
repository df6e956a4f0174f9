import { KeyboardRoom, type PhoneWindowProps } from "@quorvale/device";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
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
const ModalWindowView = ({
  boxStyle,
  children,
  isAboveKeyboard = false,
  onCloseModal,
  onRequestClose = onCloseModal,
  theme,
  visible = false,
  ...props
}: ModalWindowProps & { theme?: Theme }) =>
  visible && (
    <PhoneWindow {...props} onRequestClose={onRequestClose}>
      <View style={stylesheets.main.window}>
        <View style={getThemeStyles({ styleKeys: "box", stylesheets, theme, custom: boxStyle })}>
          {children}
        </View>
        {isAboveKeyboard && <KeyboardRoom />}
        <Backdrop
          onPress={onCloseModal}
          style={getThemeStyles({ styleKeys: "overlay", stylesheets, theme })}
        />
      </View>
    </PhoneWindow>
  );

export const ModalWindow = withTheme(ModalWindowView);

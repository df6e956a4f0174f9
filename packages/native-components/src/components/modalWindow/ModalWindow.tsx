import {
  Modal as PlatformModal,
  type ModalProps as PlatformModalProps,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Touchable } from "../touchable";
import { stylesheets } from "./ModalWindow.styles";

export type ModalWindowProps = PlatformModalProps & {
  boxStyle?: StyleProp<ViewStyle>;
  /** Called by a press beside the box. */
  onCloseModal?: () => void;
};

/**
 * A window above everything that is open, with a rounded box in its middle. It is made anew each time it shows:
 * browsers stack windows in the order in which they were made.
 */
const ModalWindowView = ({
  boxStyle,
  children,
  onCloseModal,
  theme,
  visible = false,
  ...props
}: ModalWindowProps & { theme?: Theme }) =>
  visible && (
    <PlatformModal {...props} transparent visible>
      <View style={stylesheets.main.window}>
        <View style={getThemeStyles({ styleKeys: "box", stylesheets, theme, custom: boxStyle })}>
          {children}
        </View>
        <Touchable
          activeOpacity={1}
          aria-label="Dismiss"
          focusable={false}
          onPress={onCloseModal}
          style={getThemeStyles({ styleKeys: "overlay", stylesheets, theme })}
        />
      </View>
    </PlatformModal>
  );

export const ModalWindow = withTheme(ModalWindowView);

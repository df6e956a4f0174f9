import type { ReactNode } from "react";
import { Modal, type StyleProp, View, type ViewStyle } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { Touchable } from "../touchable";
import { stylesheets } from "./BottomSheet.styles";

type BottomSheetProps = {
  /** Mounted anew at each opening, so that a choice that wasn't applied is gone. */
  children: ReactNode;
  isVisible: boolean;
  /** Called by a press beside the sheet, too. */
  onHide: () => void;
  style?: StyleProp<ViewStyle>;
  theme?: Theme;
};

/** Slides in from the bottom, over a screen that stays in sight behind it. */
const BottomSheetView = ({ children, isVisible, onHide, style, theme }: BottomSheetProps) => (
  <Modal animationType="slide" onRequestClose={onHide} transparent visible={isVisible}>
    <View style={stylesheets.main.window}>
      <View style={getThemeStyles({ styleKeys: "sheet", stylesheets, theme, custom: style })}>
        {children}
      </View>
      <Touchable
        activeOpacity={1}
        aria-label="Dismiss"
        focusable={false}
        onPress={onHide}
        style={stylesheets.main.backdrop}
      />
    </View>
  </Modal>
);

export const BottomSheet = withTheme(BottomSheetView);

import type { ReactNode } from "react";
import { Modal, View } from "react-native";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { CloseButton } from "../closeButton";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { stylesheets } from "./FilterSheet.styles";

export type FilterSheetProps = {
  /** Mounted anew at each opening, so that a choice that wasn't applied is gone. */
  children: ReactNode;
  isVisible: boolean;
  onHide: () => void;
  title: string;
  theme?: Theme;
};

/** Slides in from the bottom to ask for one filter of the list behind it. */
export const FilterSheetView = ({ children, isVisible, onHide, theme, title }: FilterSheetProps) => (
  <Modal animationType="slide" onRequestClose={onHide} transparent visible={isVisible}>
    <View style={stylesheets.main.window}>
      <View style={getThemeStyles({ styleKeys: "sheet", stylesheets, theme })}>
        <View style={stylesheets.main.top}>
          <Text role="heading" style={stylesheets.main.title}>
            {title}
          </Text>
          <CloseButton onPress={onHide} style={stylesheets.main.closeButton} />
        </View>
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

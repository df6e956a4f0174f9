import { colors } from "@quorvale/colors";
import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, StatusBar, View } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { SCREEN_PADDING } from "../../utilities/platform";
import { THEMES, type Theme } from "../../utilities/theme";
import { Text } from "../text";
import { GAP, styles } from "./Header.styles";
import { HeaderSection } from "./HeaderSection";

export type HeaderProps = {
  /** Texts are drawn in the header's own way, widgets as they are. */
  title?: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
  onPressLeft?: () => void;
  onPressRight?: () => void;
  leftIsDisabled?: boolean | null;
  rightIsDisabled?: boolean | null;
  backgroundColor?: string;
  theme?: Theme;
};

/** That of a round button or a short word, which is what most headers have at their sides. */
const USUAL_SIDE_WIDTH = 40;

const HeaderView = ({
  backgroundColor = colors.blue[600],
  left,
  leftIsDisabled,
  onPressLeft,
  onPressRight,
  right,
  rightIsDisabled,
  theme,
  title,
}: HeaderProps) => {
  const [sideWidth, setSideWidth] = useState(USUAL_SIDE_WIDTH);
  // The title keeps to the middle, so that the wider side counts for both.
  const titleInset = SCREEN_PADDING + sideWidth + GAP;
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setSideWidth((current) => Math.max(current, nativeEvent.layout.width));
  return (
    <>
      <StatusBar barStyle={theme === THEMES.light ? "dark-content" : "light-content"} />
      <View style={[styles.header, { backgroundColor }]}>
        <View style={[styles.title, { left: titleInset, right: titleInset }]}>
          {typeof title === "string" ? (
            <Text numberOfLines={1} role="heading" style={styles.titleText}>
              {title}
            </Text>
          ) : (
            title
          )}
        </View>
        <HeaderSection content={left} isDisabled={leftIsDisabled} onLayout={onLayout} onPress={onPressLeft} />
        <HeaderSection
          content={right}
          isDisabled={rightIsDisabled}
          isRightAligned
          onLayout={onLayout}
          onPress={onPressRight}
        />
      </View>
    </>
  );
};

export const Header = withTheme(HeaderView);

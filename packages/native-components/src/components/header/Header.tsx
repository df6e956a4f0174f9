import { colors } from "@quorvale/colors";
import type { ReactNode } from "react";
import { StatusBar, View } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { THEMES, type Theme } from "../../utilities/theme";
import { Text } from "../text";
import { styles } from "./Header.styles";
import { HeaderSection } from "./HeaderSection";

type HeaderProps = {
  /** Texts are drawn in the header's own way, widgets as they are. */
  title?: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
  onPressLeft?: () => void;
  onPressRight?: () => void;
  rightIsDisabled?: boolean | null;
  backgroundColor?: string;
  theme?: Theme;
};

const HeaderView = ({
  backgroundColor = colors.blue[600],
  left,
  onPressLeft,
  onPressRight,
  right,
  rightIsDisabled,
  theme,
  title,
}: HeaderProps) => (
  <>
    <StatusBar barStyle={theme === THEMES.light ? "dark-content" : "light-content"} />
    <View style={[styles.header, { backgroundColor }]}>
      <View style={styles.title}>
        {typeof title === "string" ? (
          <Text numberOfLines={1} role="heading" style={styles.titleText}>
            {title}
          </Text>
        ) : (
          title
        )}
      </View>
      <HeaderSection content={left} onPress={onPressLeft} />
      <HeaderSection content={right} isDisabled={rightIsDisabled} isRightAligned onPress={onPressRight} />
    </View>
  </>
);

export const Header = withTheme(HeaderView);

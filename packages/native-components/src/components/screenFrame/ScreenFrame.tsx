import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { withTheme } from "../../hooks/withTheme";
import type { RouteName } from "../../routes";
import type { Navigation } from "../../utilities/navigation";
import { topPadding } from "../../utilities/safeArea";
import { getThemeColor, getThemeStyles, type Theme } from "../../utilities/theme";
import { BackButton } from "../backButton";
import { Header } from "../header";
import { stylesheets } from "./ScreenFrame.styles";

type ScreenFrameProps = {
  /** Where the back button leads when this is the only screen. */
  backupRouteName?: RouteName;
  children: ReactNode;
  /** Stands in place of the back button. */
  left?: ReactNode;
  navigation: Navigation;
  title?: string;
  theme?: Theme;
};

/** The plain frame of a screen: a title, the way back and the content below. */
const ScreenFrameView = ({ backupRouteName, children, left, navigation, theme, title }: ScreenFrameProps) => {
  const insets = useSafeAreaInsets();
  return (
    <View
      style={getThemeStyles({
        styleKeys: "screen",
        stylesheets,
        theme,
        custom: { paddingTop: topPadding({ insets }) },
      })}
    >
      <Header
        backgroundColor={getThemeColor({ key: "header", theme })}
        left={left ?? <BackButton backupRouteName={backupRouteName} navigation={navigation} />}
        title={title}
      />
      <View style={getThemeStyles({ styleKeys: "content", stylesheets, theme })}>{children}</View>
    </View>
  );
};

export const ScreenFrame = withTheme(ScreenFrameView);

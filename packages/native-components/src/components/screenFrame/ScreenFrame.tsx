import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { topPadding } from "../../utilities/safeArea";
import { getThemeColor } from "../../utilities/theme";
import { BackButton, type BackOptions } from "../backButton";
import { Header, type HeaderProps } from "../header";
import { stylesheets } from "./ScreenFrame.styles";

/**
 * `left` replaces the back button. If there is no previous screen, the back button opens `backupRouteName`
 * with `backupParams`.
 */
type ScreenFrameProps = Omit<HeaderProps, "backgroundColor"> &
  Pick<BackOptions, "backupParams" | "backupRouteName"> & {
    children: ReactNode;
    /** Called instead of going back. */
    onPressBack?: () => void;
  };

/** The standard frame of a screen: a header with the title and the back button, and the content below. */
export const ScreenFrame = ({
  backupParams,
  backupRouteName,
  children,
  left,
  onPressBack,
  ...header
}: ScreenFrameProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const insets = useSafeAreaInsets();
  return (
    <View style={themed("screen", { paddingTop: topPadding({ insets }) })}>
      <Header
        {...header}
        backgroundColor={getThemeColor({ key: "header", theme })}
        left={
          left ?? (
            <BackButton backupParams={backupParams} backupRouteName={backupRouteName} onPress={onPressBack} />
          )
        }
      />
      <View style={themed("content")}>{children}</View>
    </View>
  );
};

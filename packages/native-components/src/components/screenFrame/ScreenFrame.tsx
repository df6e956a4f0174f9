import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { topPadding } from "../../utilities/safeArea";
import { getThemeColor } from "../../utilities/theme";
import { BackButton, type BackOptions } from "../backButton";
import { Header, type HeaderProps } from "../header";
import { stylesheets } from "./ScreenFrame.styles";

/** What is given as `left` stands in place of the back button, with which the back options have to do. */
type ScreenFrameProps = Omit<HeaderProps, "backgroundColor"> &
  Pick<BackOptions, "backupParams" | "backupRouteName"> & {
    children: ReactNode;
    /** Replaces going back. */
    onPressBack?: () => void;
  };

/** The plain frame of a screen: a title, the way back and the content below. */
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

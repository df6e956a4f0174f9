import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BackButton } from "../../components/backButton";
import { Header } from "../../components/header";
import { Text } from "../../components/text";
import { withTheme } from "../../hooks/withTheme";
import type { Navigation } from "../../utilities/navigation";
import { bottomPadding, topPadding } from "../../utilities/safeArea";
import { getThemeColor, getThemeStyles, type Theme } from "../../utilities/theme";
import { stylesheets } from "./StepScreen.styles";

type StepScreenProps = {
  /** The fields, the button and what stands below them. */
  children: ReactNode;
  navigation: Navigation;
  subtitle: string;
  title: string;
  theme?: Theme;
};

const StepScreenView = ({ children, navigation, subtitle, theme, title }: StepScreenProps) => {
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
        left={<BackButton backupRouteName="Explore" navigation={navigation} />}
      />
      <ScrollView
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[stylesheets.main.content, { paddingBottom: bottomPadding({ insets }) }]}
        // The button takes the first press, also while the keyboard is open.
        keyboardShouldPersistTaps="handled"
        style={getThemeStyles({ styleKeys: "contentArea", stylesheets, theme })}
      >
        <Text role="heading" style={stylesheets.main.title}>
          {title}
        </Text>
        <Text style={stylesheets.main.subtitle}>{subtitle}</Text>
        {children}
      </ScrollView>
    </View>
  );
};

export const StepScreen = withTheme(StepScreenView);

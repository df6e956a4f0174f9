import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTheme } from "../../../hooks/useTheme";
import { topPadding } from "../../../utilities/safeArea";
import { createStylesheets, getThemeStyles } from "../../../utilities/theme";
import { CloseButton } from "../../closeButton";
import { Header } from "../../header";

const stylesheets = createStylesheets({
  template: { step: { backgroundColor: "background" } },
  main: { step: { flex: 1 } },
});

export const FindMyClass = ({ onClose }: { onClose: () => void }) => {
  const theme = useTheme();
  const paddingTop = topPadding({ insets: useSafeAreaInsets() });
  return (
    <View style={getThemeStyles({ styleKeys: "step", stylesheets, theme, custom: { paddingTop } })}>
      <Header backgroundColor={colors.blue[900]} left={<CloseButton onPress={onClose} />} />
    </View>
  );
};

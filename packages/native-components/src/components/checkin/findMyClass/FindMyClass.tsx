import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { withTheme } from "../../../hooks/withTheme";
import { topPadding } from "../../../utilities/safeArea";
import { createStylesheets, getThemeStyles, type Theme } from "../../../utilities/theme";
import { CloseButton } from "../../closeButton";
import { Header } from "../../header";

const stylesheets = createStylesheets({
  template: { step: { backgroundColor: "background" } },
  main: { step: { flex: 1 } },
});

const FindMyClassView = ({ onClose, theme }: { onClose: () => void; theme?: Theme }) => {
  const paddingTop = topPadding({ insets: useSafeAreaInsets() });
  return (
    <View style={getThemeStyles({ styleKeys: "step", stylesheets, theme, custom: { paddingTop } })}>
      <Header backgroundColor={colors.blue[900]} left={<CloseButton onPress={onClose} />} />
    </View>
  );
};

export const FindMyClass = withTheme(FindMyClassView);

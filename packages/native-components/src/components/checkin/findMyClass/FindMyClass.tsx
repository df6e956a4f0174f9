import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useThemeStyles } from "../../../hooks/useTheme";
import { topPadding } from "../../../utilities/safeArea";
import { createStylesheets } from "../../../utilities/theme";
import { CloseButton } from "../../closeButton";
import { Header } from "../../header";

const stylesheets = createStylesheets({
  template: { step: { backgroundColor: "background" } },
  main: { step: { flex: 1 } },
});

export const FindMyClass = ({ onClose }: { onClose: () => void }) => {
  const themed = useThemeStyles(stylesheets);
  const paddingTop = topPadding({ insets: useSafeAreaInsets() });
  return (
    <View style={themed("step", { paddingTop })}>
      <Header backgroundColor={colors.blue[900]} left={<CloseButton onPress={onClose} />} />
    </View>
  );
};

import { View } from "react-native";
import { Text } from "../../../components/text";
import { useTheme } from "../../../hooks/useTheme";
import { getThemeStyles } from "../../../utilities/theme";
import { stylesheets } from "./Classes.styles";

export const NoClasses = ({ firstname }: { firstname?: string }) => {
  const theme = useTheme();
  return (
    <View style={stylesheets.main.empty}>
      <Text style={stylesheets.main.emptyTitle}>No upcoming classes</Text>
      <Text style={getThemeStyles({ styleKeys: "emptyText", stylesheets, theme })}>
        {`${firstname || "This instructor"} doesn’t have any classes scheduled currently. Follow ${firstname || "them"} to get notified about new classes.`}
      </Text>
    </View>
  );
};

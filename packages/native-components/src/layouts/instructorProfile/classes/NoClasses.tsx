/*
 * Tells visitors that the instructor has no upcoming classes and suggests following them.
 */
import { View } from "react-native";
import { Text } from "../../../components/text";
import { useThemeStyles } from "../../../hooks/useTheme";
import { stylesheets } from "./Classes.styles";

export const NoClasses = ({ firstname }: { firstname?: string }) => {
  const themed = useThemeStyles(stylesheets);
  // `||` also replaces an empty name, which trimming can leave behind. The last sentence then
  // starts with "Follow them" and not with a gap.
  return (
    <View style={stylesheets.main.empty}>
      <Text style={stylesheets.main.emptyTitle}>No upcoming classes</Text>
      <Text style={themed("emptyText")}>
        {`${firstname || "This instructor"} doesn’t have any classes scheduled currently. Follow ${firstname || "them"} to get notified about new classes.`}
      </Text>
    </View>
  );
};

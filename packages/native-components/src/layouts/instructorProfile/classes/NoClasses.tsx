import { View } from "react-native";
import { Text } from "../../../components/text";
import { withTheme } from "../../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../../utilities/theme";
import { stylesheets } from "./Classes.styles";

const NoClassesView = ({ firstname, theme }: { firstname?: string; theme?: Theme }) => (
  <View style={stylesheets.main.empty}>
    <Text style={stylesheets.main.emptyTitle}>No upcoming classes</Text>
    <Text style={getThemeStyles({ styleKeys: "emptyText", stylesheets, theme })}>
      {`${firstname || "This instructor"} doesn’t have any classes scheduled currently. Follow ${firstname || "them"} to get notified about new classes.`}
    </Text>
  </View>
);

export const NoClasses = withTheme(NoClassesView);

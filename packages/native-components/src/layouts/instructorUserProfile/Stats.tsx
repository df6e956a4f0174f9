import { View } from "react-native";
import { Text } from "../../components/text";
import { useAuthorizedUserId } from "../../hooks/member";
import { withTheme } from "../../hooks/withTheme";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { getLongDate } from "../../utilities/times";
import type { StatsUser } from "./InstructorUserProfile.fragments";
import { stylesheets } from "./InstructorUserProfile.styles";
import { getSubscribedTimeText } from "./InstructorUserProfile.utils";

const { main } = stylesheets;

const StatsView = ({ subscribedTime, theme, ...subscriptions }: StatsUser & { theme?: Theme }) => {
  const authorizedUserId = useAuthorizedUserId();
  const stats = [
    {
      label: "FOLLOWED ON",
      value: subscribedTime == null ? "Not following you" : getLongDate(subscribedTime),
    },
    { label: "SUBSCRIBED ON", value: getSubscribedTimeText({ ...subscriptions, authorizedUserId }) },
  ];
  return (
    <View style={getThemeStyles({ styleKeys: "block", stylesheets, theme })}>
      {stats.map(
        ({ label, value }) =>
          value && (
            <View key={label}>
              <Text style={main.label}>{label}</Text>
              <Text style={main.value}>{value}</Text>
            </View>
          ),
      )}
    </View>
  );
};

/** Since when the member follows the signed-in instructor, and since when they pay. */
export const Stats = withTheme(StatsView);

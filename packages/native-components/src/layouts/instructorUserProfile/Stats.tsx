/*
 * Shows two labelled dates, one for following and one for subscribing. Each value is a text, a
 * loading box while there is no member, or null, which hides its row.
 */
import { View } from "react-native";
import { LoadingBox } from "../../components/loadingBox";
import { Text } from "../../components/text";
import { useAuthorizedUserId } from "../../hooks/member";
import { useThemeStyles } from "../../hooks/useTheme";
import { formatLongDate } from "../../utilities/times";
import type { StatsUser } from "./InstructorUserProfile.fragments";
import { stylesheets } from "./InstructorUserProfile.styles";
import { getSubscribedTimeText } from "./InstructorUserProfile.utils";

const { main } = stylesheets;

/**
 * One element serves both rows, as it has no state or props that differ.
 */
const placeholder = <LoadingBox style={main.loadingValue} />;

/**
 * Despite its name, `subscribedTime` is about following; the subscription's date comes from
 * `instructorSubscriptions`.
 */
const getFollowedTimeText = ({ subscribedTime }: StatsUser): string =>
  subscribedTime == null ? "Not following you" : formatLongDate(subscribedTime);

type StatsProps = {
  /** Undefined while the member is loading. */
  user: StatsUser | undefined;
};

/** Shows since when the member has followed the signed-in instructor and subscribed to them. */
export const Stats = ({ user }: StatsProps) => {
  const themed = useThemeStyles(stylesheets);
  const authorizedUserId = useAuthorizedUserId();
  // Only the subscription's value can be null: the member is subscribed, but the date isn't known.
  // The label then goes too, rather than stand above nothing.
  const stats = [
    { label: "FOLLOWED ON", value: user ? getFollowedTimeText(user) : placeholder },
    {
      label: "SUBSCRIBED ON",
      value: user ? getSubscribedTimeText({ ...user, authorizedUserId }) : placeholder,
    },
  ];
  // Texts are wrapped in `Text`, which React Native requires for strings, while the loading box is
  // rendered as it is.
  return (
    <View style={themed("block")}>
      {stats.map(
        ({ label, value }) =>
          value && (
            <View key={label}>
              <Text style={main.label}>{label}</Text>
              {typeof value === "string" ? <Text style={main.value}>{value}</Text> : value}
            </View>
          ),
      )}
    </View>
  );
};

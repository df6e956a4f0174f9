import { BackButton } from "@quorvale/native-components/src/components/backButton";
import { ProfileButton } from "@quorvale/native-components/src/components/profileButton";
import { TabBar } from "@quorvale/native-components/src/components/tabBar";
import { Text } from "@quorvale/native-components/src/components/text";
import { withTheme } from "@quorvale/native-components/src/hooks/withTheme";
import { getReportedParams, routes, type ScreenProps } from "@quorvale/native-components/src/routes";
import { getThemeStyles, type Theme } from "@quorvale/native-components/src/utilities/theme";
import { View } from "react-native";
import { stylesheets } from "./StandIn.styles";

/** Stands where a screen isn't built yet, so that every way through the app can already be gone. */
const StandInView = ({ getGeoLocation, navigation, route, theme }: ScreenProps & { theme?: Theme }) => {
  const { isMain } = routes[route.name];
  return (
    <View style={getThemeStyles({ styleKeys: "screen", stylesheets, theme })}>
      <View style={stylesheets.main.bar}>
        {isMain ? <ProfileButton /> : <BackButton backupRouteName="Explore" navigation={navigation} />}
      </View>
      <View style={stylesheets.main.content}>
        <Text accessibilityRole="header" size="subtitle1">
          {route.name}
        </Text>
        {Object.entries(getReportedParams({ ...route.params })).map(([name, value]) => (
          <Text key={name}>{`${name}: ${JSON.stringify(value)}`}</Text>
        ))}
      </View>
      {isMain && <TabBar currentRoute={route.name} getGeoLocation={getGeoLocation} />}
    </View>
  );
};

export const StandIn = withTheme(StandInView);

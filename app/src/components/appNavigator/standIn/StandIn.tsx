import { ProfileButton } from "@quorvale/native-components/src/components/profileButton";
import { ScreenFrame } from "@quorvale/native-components/src/components/screenFrame";
import { TabBar } from "@quorvale/native-components/src/components/tabBar";
import { Text } from "@quorvale/native-components/src/components/text";
import { getReportedParams, routes, type ScreenProps } from "@quorvale/native-components/src/routes";
import { StyleSheet, View } from "react-native";

const styles = StyleSheet.create({ content: { flex: 1, gap: 8, padding: 16 } });

/** Stands where a screen isn't built yet, so that every way through the app can already be gone. */
export const StandIn = ({ getGeoLocation, navigation, route }: ScreenProps) => {
  const { isMain } = routes[route.name];
  return (
    <ScreenFrame
      backupRouteName="Explore"
      left={isMain ? <ProfileButton /> : undefined}
      navigation={navigation}
      title={route.name}
    >
      <View style={styles.content}>
        {Object.entries(getReportedParams({ ...route.params })).map(([name, value]) => (
          <Text key={name}>{`${name}: ${JSON.stringify(value)}`}</Text>
        ))}
      </View>
      {isMain && <TabBar currentRoute={route.name} getGeoLocation={getGeoLocation} />}
    </ScreenFrame>
  );
};

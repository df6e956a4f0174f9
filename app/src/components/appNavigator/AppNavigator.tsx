import { platform } from "@quorvale/device";
import {
  linking,
  type RouteName,
  type RouteParams,
  routeNames,
  routes,
} from "@quorvale/native-components/src/routes";
import { navigationRef } from "@quorvale/native-components/src/utilities/navigation";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { useState } from "react";
import { DeepLinking } from "../deepLinking";
import { PushNotifications } from "../pushNotifications";
import { preloadLikelyScreens, reportScreen } from "./AppNavigator.utils";
import { settleMoves } from "./router";
import { Screen } from "./screen";

const Stack = createStackNavigator<RouteParams>();

/** The phones' own movement, also in a browser, where the navigator would have none. */
const screenOptions = {
  animation: platform === "ios" ? "slide_from_right" : "default",
  cardStyle: { flex: 1 },
  headerShown: false,
} as const;

const mainScreenOptions = { animation: "none" } as const;

export const AppNavigator = ({ initialRouteName }: { initialRouteName: RouteName }) => {
  const [isReady, setIsReady] = useState(false);
  const onReady = () => {
    setIsReady(true);
    void preloadLikelyScreens();
  };
  return (
    <>
      <NavigationContainer
        documentTitle={{ enabled: false }}
        linking={linking}
        onReady={onReady}
        onStateChange={reportScreen}
        ref={navigationRef}
      >
        <Stack.Navigator
          UNSTABLE_router={settleMoves}
          initialRouteName={initialRouteName}
          screenOptions={screenOptions}
        >
          {routeNames.map((name) => (
            <Stack.Screen
              component={Screen}
              key={name}
              name={name}
              options={routes[name].isMain ? mainScreenOptions : undefined}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      {/* Both lead to screens, so they wait for the navigator. */}
      {isReady && (
        <>
          <DeepLinking />
          {platform !== "web" && <PushNotifications />}
        </>
      )}
    </>
  );
};

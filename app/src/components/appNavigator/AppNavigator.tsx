import { networkState, platform } from "@quorvale/device";
import { useTheme } from "@quorvale/native-components/src/hooks/useTheme";
import {
  linking,
  type RouteName,
  type RouteParams,
  routeNames,
  routes,
} from "@quorvale/native-components/src/routes";
import { startPreloading } from "@quorvale/native-components/src/utilities/preloading";
import { getThemeColor, type Theme } from "@quorvale/native-components/src/utilities/theme";
import { DefaultTheme, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import * as splashScreen from "expo-splash-screen";
import { useState } from "react";
import { DeepLinking } from "../deepLinking";
import { PushNotifications } from "../pushNotifications";
import { registerNavigator, trackScreen } from "./AppNavigator.utils";
import { overrideStackRouter } from "./router";
import { Screen } from "./screen";

const Stack = createStackNavigator<RouteParams>();

/**
 * The animations between screens. The web site has none, so that its pages appear at once. Simulated phones
 * need theirs by name, because the navigator has none by default in browsers.
 */
const animations = { android: "default", ios: "slide_from_right", web: "none" } as const;

const screenOptions = {
  animation: animations[platform],
  cardStyle: { flex: 1 },
  headerShown: false,
} as const;

const mainScreenOptions = { animation: "none" } as const;

/**
 * Returns a theme with the app's own background color. It is visible while one screen fades into another. The
 * default color would flash in dark mode.
 */
const getNavigationTheme = (theme?: Theme) => {
  const { colors } = DefaultTheme;
  const background = getThemeColor({ key: "background", theme }) ?? colors.background;
  return { ...DefaultTheme, colors: { ...colors, background } };
};

type AppNavigatorProps = { initialRouteName: RouteName };

export const AppNavigator = ({ initialRouteName }: AppNavigatorProps) => {
  const theme = useTheme();
  const [isReady, setIsReady] = useState(false);
  const onReady = () => {
    splashScreen.hide();
    setIsReady(true);
    if (!networkState.isSavingData()) startPreloading();
  };
  return (
    <>
      <NavigationContainer
        documentTitle={{ enabled: false }}
        linking={linking}
        onReady={onReady}
        onStateChange={trackScreen}
        ref={registerNavigator}
        theme={getNavigationTheme(theme)}
      >
        <Stack.Navigator
          UNSTABLE_router={overrideStackRouter}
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
      {/* These components open screens, so they wait for the navigator. */}
      {isReady && (
        <>
          <DeepLinking />
          {platform !== "web" && <PushNotifications />}
        </>
      )}
    </>
  );
};

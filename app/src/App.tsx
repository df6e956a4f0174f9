import {
  AppUpdates,
  analyticsClient,
  crashReports,
  orientation,
  PlatformProvider,
  platform,
  settings,
} from "@quorvale/device";
import { ActivityDetails } from "@quorvale/native-components/src/components/activityDetails";
import { GeoLocation } from "@quorvale/native-components/src/components/geoLocation";
import { getSystemTheme, SystemTheme } from "@quorvale/native-components/src/components/systemTheme";
import { AlertProvider } from "@quorvale/native-components/src/context/alert";
import { PaymentMethodSelectionProvider } from "@quorvale/native-components/src/context/paymentMethodSelection";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { useFonts } from "@quorvale/native-components/src/utilities/fonts";
import * as splashScreen from "expo-splash-screen";
import { useEffect } from "react";
import { Appearance, Dimensions } from "react-native";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { PersistGate } from "redux-persist/integration/react";
import { AfterFirstRender } from "./components/afterFirstRender";
import { AppApolloProvider } from "./components/appApolloProvider";
import { AppNavigator } from "./components/appNavigator";
import { AppSubscriptions } from "./components/appSubscriptions";
import { Reconnection } from "./components/reconnection";
import { RestartOnTimeZoneChange } from "./components/restartOnTimeZoneChange";
import { SettingsErrors } from "./components/settingsErrors";
import { UpdateUser } from "./components/updateUser";
import { persistor, store } from "./store";

crashReports.start();
analyticsClient.setup(settings.SEGMENT_WRITE_KEY);
// Keeps the splash screen until the navigator has rendered. Otherwise, the user would first see an empty
// screen.
splashScreen.preventAutoHideAsync().catch(crashReports.report);

/** Stores the phone's current theme, because it may have changed since the state was saved. */
const updateSystemTheme = () => {
  store.dispatch(reduxStore.user.actions.setSystemTheme(getSystemTheme(Appearance.getColorScheme())));
};

const PortraitLock = () => {
  useEffect(() => orientation.lock("PORTRAIT"), []);
  return null;
};

const initializeLegacyApi = () => {
  import("./legacyApi").then(({ LegacyApi }) => LegacyApi.getInstance().init()).catch(crashReports.report);
};

const LegacyApiInitializer = () => {
  useEffect(initializeLegacyApi, []);
  return null;
};

/**
 * The app's background services. Each is wrapped in a function, so that its module only runs once the service
 * mounts.
 */
const services = [
  () => <UpdateUser />,
  () => <AppSubscriptions />,
  () => <AppUpdates />,
  () => <Reconnection />,
  // Browsers adopt a new time zone without a restart.
  () => platform !== "web" && <RestartOnTimeZoneChange />,
  () => <LegacyApiInitializer />,
  () => <ActivityDetails />,
];

/**
 * The safe-area insets for the first render. A browser reports its insets late, so the app starts with zeros
 * there.
 */
const initialMetrics = initialWindowMetrics ?? {
  frame: { ...Dimensions.get("window"), x: 0, y: 0 },
  insets: { bottom: 0, left: 0, right: 0, top: 0 },
};

/**
 * Keep the order of these components. The restored state is only available inside `PersistGate`, and the API
 * client only inside `AppApolloProvider`.
 */
export const App = () => {
  const areFontsReady = useFonts();
  return (
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <PlatformProvider>
        <Provider store={store}>
          <PersistGate onBeforeLift={updateSystemTheme} persistor={persistor}>
            {areFontsReady && (
              <SettingsErrors>
                <AppApolloProvider>
                  <AfterFirstRender services={services} />
                  <SystemTheme />
                  <GeoLocation />
                  <PortraitLock />
                  <PaymentMethodSelectionProvider>
                    <AlertProvider>
                      <AppNavigator />
                    </AlertProvider>
                  </PaymentMethodSelectionProvider>
                </AppApolloProvider>
              </SettingsErrors>
            )}
          </PersistGate>
        </Provider>
      </PlatformProvider>
    </SafeAreaProvider>
  );
};

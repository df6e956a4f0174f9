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
// Until the navigator has drawn. An empty screen in the phone's theme, which may not be the app's, would show before it.
splashScreen.preventAutoHideAsync().catch(crashReports.report);

/** The device may have changed its theme since the last run, whose one the store has kept. */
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

/** Each in a function of its own, so that its code runs no sooner than it is mounted. */
const services = [
  () => <UpdateUser />,
  () => <AppSubscriptions />,
  () => <AppUpdates />,
  () => <Reconnection />,
  // A browser follows the time zone by itself.
  () => platform !== "web" && <RestartOnTimeZoneChange />,
  () => <LegacyApiInitializer />,
  () => <ActivityDetails />,
];

/** A browser tells its insets late, and has none in most windows: the first screen doesn't wait for them. */
const initialMetrics = initialWindowMetrics ?? {
  frame: { ...Dimensions.get("window"), x: 0, y: 0 },
  insets: { bottom: 0, left: 0, right: 0, top: 0 },
};

/** What each level can reach is decided by those around it: below the gates there are a restored state and a client. */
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

import {
  ActionSheetProvider,
  AppUpdates,
  analyticsClient,
  crashReports,
  orientation,
  settings,
} from "@quorvale/device";
import { GeoLocation } from "@quorvale/native-components/src/components/geoLocation";
import { SystemTheme } from "@quorvale/native-components/src/components/systemTheme";
import { AlertProvider } from "@quorvale/native-components/src/context/alert";
import { PaymentMethodSelectionProvider } from "@quorvale/native-components/src/context/paymentMethodSelection";
import { useFonts } from "@quorvale/native-components/src/utilities/fonts";
import { useEffect } from "react";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { PersistGate } from "redux-persist/integration/react";
import { AppApolloProvider } from "./components/appApolloProvider";
import { AppNavigator } from "./components/appNavigator";
import { AppSubscriptions } from "./components/appSubscriptions";
import { SettingsFaults } from "./components/settingsFaults";
import { UpdateUser } from "./components/updateUser";
import { persistor, store } from "./store";

crashReports.start();
analyticsClient.setup(settings.SEGMENT_WRITE_KEY);

const PortraitLock = () => {
  useEffect(() => orientation.lock("PORTRAIT"), []);
  return null;
};

/** The older API begins once the app is drawn: no first screen needs what it has at hand. */
const OlderApi = () => {
  useEffect(() => {
    import("./legacyApi").then(({ LegacyApi }) => LegacyApi.getInstance().init()).catch(crashReports.report);
  }, []);
  return null;
};

/** What each level can reach is decided by those around it: below the gates there are a restored state and a client. */
export const App = () => {
  const areFontsReady = useFonts();
  return (
    <ActionSheetProvider>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Provider store={store}>
          <PersistGate persistor={persistor}>
            {areFontsReady && (
              <SettingsFaults>
                <AppApolloProvider>
                  <UpdateUser />
                  <AppSubscriptions />
                  <SystemTheme />
                  <AppUpdates />
                  <GeoLocation />
                  <PortraitLock />
                  <OlderApi />
                  <PaymentMethodSelectionProvider>
                    <AlertProvider>
                      <AppNavigator />
                    </AlertProvider>
                  </PaymentMethodSelectionProvider>
                </AppApolloProvider>
              </SettingsFaults>
            )}
          </PersistGate>
        </Provider>
      </SafeAreaProvider>
    </ActionSheetProvider>
  );
};

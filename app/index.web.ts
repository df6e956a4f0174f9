// Keep this import first. It installs the loader for the chunks that each `import()` loads.
import "expo";
import { interceptBackButton } from "@quorvale/device/src/backButton/interceptBackButton";
import { captureInitialLink } from "@quorvale/device/src/linkService/initialLink";
import { trackFocus } from "@quorvale/device/src/modals/focus";
import { AppRegistry } from "react-native";
import {
  enableDragScrolling,
  enableKeyboardActivation,
  enableKeyboardScrolling,
  fixEnterWhileComposing,
  installPolyfills,
  removeSplashAfterFirstRender,
} from "./src/browser";
import { showPhoneFrame } from "./src/phoneFrame";

const WIDGETS_PATH = "/widgets";

const runApp = (key: string) => {
  // @ts-expect-error React Native's type expects a phone's numeric tag, but in a browser the root is a DOM element.
  AppRegistry.runApplication(key, { rootTag: document.getElementById("root") });
};

const runGallery = async () => {
  const { Gallery } = await import("./src/gallery");
  AppRegistry.registerComponent("Gallery", () => Gallery);
  runApp("Gallery");
};

// In a wide window, this page only shows the frame of a phone. The app itself runs in an iframe inside this
// frame.
if (!showPhoneFrame()) {
  installPolyfills();
  removeSplashAfterFirstRender();
  enableKeyboardActivation();
  enableKeyboardScrolling();
  fixEnterWhileComposing();
  enableDragScrolling();
  interceptBackButton();
  trackFocus();
  captureInitialLink();
  if (window.location.pathname === WIDGETS_PATH) void runGallery();
  else {
    const { APP_KEY }: typeof import("./src/start") = require("./src/start");
    const {
      syncSignOutAcrossTabs,
    }: typeof import("./src/store/signOutSync") = require("./src/store/signOutSync");
    syncSignOutAcrossTabs();
    runApp(APP_KEY);
  }
}

// Installs what loads the chunks; it has to come before the first import().
import "expo";
import { interceptBackButton } from "@quorvale/device/src/backButton/interceptBackButton";
import { captureInitialLink } from "@quorvale/device/src/linkService/initialLink";
import { trackFocus } from "@quorvale/device/src/modals/focus";
import { AppRegistry } from "react-native";
import {
  enableDragScrolling,
  enableKeyboardActivation,
  fixEnterWhileComposing,
  installPolyfills,
  removeSplashAfterFirstRender,
} from "./src/browser";
import { showPhoneFrame } from "./src/phoneFrame";

const WIDGETS_PATH = "/widgets";

const runApp = (key: string) => {
  // @ts-expect-error A phone names its root by a tag, a page by the element itself.
  AppRegistry.runApplication(key, { rootTag: document.getElementById("root") });
};

const runGallery = async () => {
  const { Gallery } = await import("./src/gallery");
  AppRegistry.registerComponent("Gallery", () => Gallery);
  runApp("Gallery");
};

// In a wide window this page only holds the phone; the app then runs in the phone's own window.
if (!showPhoneFrame()) {
  installPolyfills();
  removeSplashAfterFirstRender();
  enableKeyboardActivation();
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

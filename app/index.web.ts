// Installs what loads the chunks; it has to come before the first import().
import "expo";
import { followBackButton } from "@quorvale/device/src/backButton/browser";
import { takeOpeningLink } from "@quorvale/device/src/linkService/openingLink";
import { followFocus } from "@quorvale/device/src/windows/focus";
import { AppRegistry } from "react-native";
import {
  addMissingFunctions,
  dragRows,
  pressWithKeys,
  removeMarkOnceDrawn,
  sendWhileComposing,
} from "./src/page";
import { showPhoneFrame } from "./src/phoneFrame";

const WIDGETS_PATH = "/widgets";

const run = (key: string) => {
  // @ts-expect-error A phone names its root by a tag, a page by the element itself.
  AppRegistry.runApplication(key, { rootTag: document.getElementById("root") });
};

const runGallery = async () => {
  const { Gallery } = await import("./src/gallery");
  AppRegistry.registerComponent("Gallery", () => Gallery);
  run("Gallery");
};

// In a wide window this page only holds the phone; the app then runs in the phone's own window.
if (!showPhoneFrame()) {
  addMissingFunctions();
  removeMarkOnceDrawn();
  pressWithKeys();
  sendWhileComposing();
  dragRows();
  followBackButton();
  followFocus();
  takeOpeningLink();
  if (window.location.pathname === WIDGETS_PATH) void runGallery();
  else {
    const { APP_KEY }: typeof import("./src/start") = require("./src/start");
    const { followOtherTabs }: typeof import("./src/store/otherTabs") = require("./src/store/otherTabs");
    followOtherTabs();
    run(APP_KEY);
  }
}

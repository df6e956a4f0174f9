import { AppRegistry } from "react-native";
import { showPhoneFrame } from "./src/phoneFrame";

// In a wide window this page only holds the phone; the app then runs in the phone's own window.
if (!showPhoneFrame()) {
  const { APP_KEY }: typeof import("./src/start") = require("./src/start");
  // @ts-expect-error A phone names its root by a tag, a page by the element itself.
  AppRegistry.runApplication(APP_KEY, { rootTag: document.getElementById("root") });
}

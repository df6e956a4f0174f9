import { Explore } from "@quorvale/native-components/src/layouts";
import { AppRegistry } from "react-native";
import { App } from "./App";

export const APP_KEY = "Quorvale";

// Most people begin there, and its code arrives while the phone still reads what it has stored.
void Explore.preload();

AppRegistry.registerComponent(APP_KEY, () => App);

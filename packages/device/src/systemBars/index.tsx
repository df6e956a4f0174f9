import { NavigationBar } from "expo-navigation-bar";
import { StatusBar } from "react-native";
import type { SystemBarsComponent } from "./types";

export const SystemBars: SystemBarsComponent = ({ buttons, content }) => (
  <>
    {content && <StatusBar barStyle={content === "auto" ? content : `${content}-content`} />}
    {/* Android's navigation bar. `style` is the color of its buttons, although the library's types say the
        opposite. */}
    <NavigationBar style={buttons ?? content} />
  </>
);

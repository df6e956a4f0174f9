import { NavigationBar } from "expo-navigation-bar";
import { StatusBar } from "react-native";
import type { SystemBarsComponent } from "./types";

export const SystemBars: SystemBarsComponent = ({ buttons, content }) => (
  <>
    {content && <StatusBar barStyle={content === "auto" ? content : `${content}-content`} />}
    {/* Android's strip with the three buttons. Its types say the opposite, but this is the colour of the buttons. */}
    <NavigationBar style={buttons ?? content} />
  </>
);

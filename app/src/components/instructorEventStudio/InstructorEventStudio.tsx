import { SystemBars } from "@quorvale/device";
import { ScreenTitle } from "@quorvale/native-components/src/context/screenTitle";
import { isIos } from "@quorvale/native-components/src/utilities/platform";
import { topPadding } from "@quorvale/native-components/src/utilities/safeArea";
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { styles } from "./InstructorEventStudio.styles";

/** Renders the camera preview with the controls on top of it. */
export const InstructorEventStudio = ({ camera, overlay }: { camera: ReactNode; overlay: ReactNode }) => {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.container, isIos && { paddingTop: topPadding({ insets }) }]}>
      <SystemBars content="light" />
      <ScreenTitle title="Studio" />
      {camera}
      {overlay}
    </View>
  );
};

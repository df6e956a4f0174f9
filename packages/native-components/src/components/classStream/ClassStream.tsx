import { SystemBars } from "@quorvale/device";
import type { ReactElement, ReactNode } from "react";
import { View } from "react-native";
import { styles } from "./ClassStream.styles";

type ClassStreamProps = {
  /** Shown over the video in landscape, and below it in portrait. */
  chat: ReactElement | false;
  isLandscape: boolean;
  /** Whether this is the top screen. If another screen covers it, that screen controls the colors of the system bars. */
  isOnTop: boolean;
  overlay: ReactNode;
  player: ReactNode;
};

export const ClassStream = ({ chat, isLandscape, isOnTop, overlay, player }: ClassStreamProps) => {
  const fillsPage = isLandscape || chat !== false;
  return (
    <View style={fillsPage && styles.filling}>
      {/* Below the video, the page is black in both themes, so Android's buttons at the bottom of the screen have to be light.
          The status bar at the top only lies on black in landscape. */}
      {fillsPage && isOnTop && <SystemBars buttons="light" content={isLandscape ? "light" : undefined} />}
      <View style={isLandscape ? styles.filling : styles.player}>
        {player}
        {overlay}
        {isLandscape && chat}
      </View>
      {!isLandscape && chat}
    </View>
  );
};

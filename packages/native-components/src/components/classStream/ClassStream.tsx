import { SystemBars } from "@quorvale/device";
import type { ReactElement, ReactNode } from "react";
import { View } from "react-native";
import { styles } from "./ClassStream.styles";

type ClassStreamProps = {
  /** Shown over the video in landscape, and below it in portrait. */
  chat: ReactElement | false;
  isLandscape: boolean;
  /** Whether this is the top screen. Only the top screen sets the colors of the system bars. */
  isOnTop: boolean;
  overlay: ReactNode;
  player: ReactNode;
};

export const ClassStream = ({ chat, isLandscape, isOnTop, overlay, player }: ClassStreamProps) => {
  const fillsPage = isLandscape || chat !== false;
  return (
    <View style={fillsPage && styles.filling}>
      {/* Android's buttons have to be light, because the page is black below the video in both themes. The
          status bar is only on black in landscape. */}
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

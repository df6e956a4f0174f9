import { SystemBars } from "@quorvale/device";
import type { ReactElement, ReactNode } from "react";
import { View } from "react-native";
import { styles } from "./ClassStream.styles";

type ClassStreamProps = {
  /** Lies over the video, or stands below it in a phone that is held upright. */
  chat: ReactElement | false;
  isLandscape: boolean;
  /** No other page lies over this one. The phone's bars would be that one's. */
  isOnTop: boolean;
  overlay: ReactNode;
  player: ReactNode;
};

export const ClassStream = ({ chat, isLandscape, isOnTop, overlay, player }: ClassStreamProps) => {
  const fillsPage = isLandscape || chat !== false;
  return (
    <View style={fillsPage && styles.filling}>
      {/* In both themes the page is black to its foot then, but to its top only when the phone lies on its side. */}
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

import type { ReactElement, ReactNode } from "react";
import { View } from "react-native";
import { styles } from "./ClassStream.styles";

type ClassStreamProps = {
  /** Lies over the video, or stands below it in a phone that is held upright. */
  chat: ReactElement | false;
  isLandscape: boolean;
  overlay: ReactNode;
  player: ReactNode;
};

export const ClassStream = ({ chat, isLandscape, overlay, player }: ClassStreamProps) => (
  <View style={(isLandscape || chat !== false) && styles.filling}>
    <View style={isLandscape ? styles.filling : styles.player}>
      {player}
      {overlay}
      {isLandscape && chat}
    </View>
    {!isLandscape && chat}
  </View>
);

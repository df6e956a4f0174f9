import { SystemBars } from "@quorvale/device";
import type { ReactElement, ReactNode } from "react";
import { View } from "react-native";
import { isWeb } from "../../utilities/platform";
import { styles } from "./ClassStream.styles";

type ClassStreamProps = {
  /** Shown over the video in landscape, and below or beside it in portrait. */
  chat: ReactElement | false;
  hasSideColumn: boolean;
  isLandscape: boolean;
  /** Whether this is the top screen. Only the top screen sets the colors of the system bars. */
  isOnTop: boolean;
  onMouseMove: () => void;
  overlay: ReactNode;
  player: ReactNode;
};

export const ClassStream = ({
  chat,
  hasSideColumn,
  isLandscape,
  isOnTop,
  onMouseMove,
  overlay,
  player,
}: ClassStreamProps) => {
  const fillsPage = isLandscape || chat !== false;
  return (
    <View style={[(fillsPage || hasSideColumn) && styles.filling, hasSideColumn && styles.columns]}>
      {/* Android's buttons have to be light, because the page is black below the video in both themes. The
          status bar is only on black in landscape. */}
      {fillsPage && isOnTop && <SystemBars buttons="light" content={isLandscape ? "light" : undefined} />}
      <View
        // A simulated phone behaves like a real one, which has no mouse. Browsers also send these events for
        // touches.
        onPointerMove={({ nativeEvent }) => isWeb && nativeEvent.pointerType === "mouse" && onMouseMove()}
        style={isLandscape || hasSideColumn ? styles.filling : styles.player}
      >
        {player}
        {overlay}
        {isLandscape && chat}
      </View>
      {!isLandscape && chat}
    </View>
  );
};

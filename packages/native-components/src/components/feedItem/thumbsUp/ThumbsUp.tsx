import { Animation, type AnimationHandle } from "@quorvale/device";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { thumb } from "../../../assets/thumb";
import { useTheme } from "../../../hooks/useTheme";
import { THEMES } from "../../../utilities/theme";
import { Picture } from "../../picture";
import { animations, HIGH_FIVED_COLOR } from "./animations";

type ThumbsUpProps = { hasHighFived: boolean };

const SIZE = 32;

const styles = StyleSheet.create({
  animation: { height: SIZE, width: SIZE },
  still: { alignItems: "center", height: SIZE, justifyContent: "center", width: SIZE },
});

const play = (player: AnimationHandle | null) => player?.play();

/** The thumb of the high-five button. It moves when the member gives a high five. */
export const ThumbsUp = ({ hasHighFived }: ThumbsUpProps) => {
  const theme = useTheme();
  // Show a still image for earlier high fives. A feed has many of them, and each animation needs its own
  // player.
  const [isStill, setIsStill] = useState(hasHighFived);
  if (isStill && !hasHighFived) setIsStill(false);
  const stillImage = (
    <View style={styles.still}>
      <Picture color={hasHighFived ? HIGH_FIVED_COLOR : undefined} height={16} source={thumb} width={16} />
    </View>
  );
  if (isStill || !hasHighFived) return stillImage;
  return (
    <Animation
      ref={play}
      source={theme === THEMES.light ? animations.light : animations.dark}
      style={styles.animation}
    >
      {stillImage}
    </Animation>
  );
};

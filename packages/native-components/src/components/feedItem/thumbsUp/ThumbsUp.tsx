import { Animation, type AnimationHandle } from "@quorvale/device";
import type { RefObject } from "react";
import { StyleSheet, View } from "react-native";
import { thumb } from "../../../assets/thumb";
import { withTheme } from "../../../hooks/withTheme";
import { getThemeColor, THEMES, type Theme } from "../../../utilities/theme";
import { Picture } from "../../picture";
import { animations, GIVEN_COLOR } from "./animations";

type ThumbsUpProps = {
  hasHighFived: boolean;
  player: RefObject<AnimationHandle | null>;
  /** Where the animation stands before it is played. */
  progress: number;
  theme?: Theme;
};

const SIZE = 32;

const styles = StyleSheet.create({
  animation: { height: SIZE, width: SIZE },
  still: { alignItems: "center", height: SIZE, justifyContent: "center", width: SIZE },
});

const ThumbsUpView = ({ hasHighFived, player, progress, theme }: ThumbsUpProps) => (
  <Animation
    progress={progress}
    ref={player}
    source={theme === THEMES.light ? animations.light : animations.dark}
    style={styles.animation}
  >
    <View style={styles.still}>
      <Picture
        color={hasHighFived ? GIVEN_COLOR : getThemeColor({ key: "text", theme })}
        height={16}
        source={thumb}
        width={16}
      />
    </View>
  </Animation>
);

export const ThumbsUp = withTheme(ThumbsUpView);

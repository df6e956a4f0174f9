import { StyleSheet, View } from "react-native";
import { SCREEN_PADDING, SCREEN_WIDTH } from "../../utilities/platform";
import { LoadingBox } from "../loadingBox";
import { Rail } from "./Rail";

type RailPlaceholderProps = {
  /** The gap to the next card. */
  gap?: number;
  /** The photo of a card. */
  height: number;
  width: number;
  isRound?: boolean;
};

/** Enough for the smallest cards on the widest screen. */
const CARDS = ["first", "second", "third", "fourth", "fifth", "sixth", "seventh", "eighth"];

const styles = StyleSheet.create({
  cards: { flexDirection: "row", overflow: "hidden", paddingLeft: SCREEN_PADDING },
  card: { gap: 8 },
  centered: { alignItems: "center" },
  name: { height: 14, width: 90 },
  line: { height: 10, width: 60 },
  title: { height: 18, marginVertical: 3, width: 180 },
});

/** A rail that is still loading, in the shape of its cards. */
export const RailPlaceholder = ({ gap = SCREEN_PADDING, height, isRound, width }: RailPlaceholderProps) => (
  <Rail title={<LoadingBox style={styles.title} />}>
    <View aria-hidden style={styles.cards}>
      {CARDS.slice(0, Math.ceil(SCREEN_WIDTH / (width + gap))).map((card) => (
        <View key={card} style={[styles.card, isRound && styles.centered, { marginRight: gap, width }]}>
          <LoadingBox style={{ borderRadius: isRound ? height / 2 : 8, height, width }} />
          <LoadingBox style={styles.name} />
          <LoadingBox style={styles.line} />
        </View>
      ))}
    </View>
  </Rail>
);

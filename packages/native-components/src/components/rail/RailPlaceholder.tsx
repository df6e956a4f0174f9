import { StyleSheet, useWindowDimensions, View } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";
import { LoadingBox, Pulse } from "../loadingBox";
import { Rail } from "./Rail";

type RailPlaceholderProps = {
  /** The space between two cards. */
  gap?: number;
  /** The height of a card, including the text below its photo. */
  height: number;
  isRound?: boolean;
  photoHeight: number;
  width: number;
};

/** The approximate height of a line of text in a card. */
const LINE_HEIGHT = 24;

const styles = StyleSheet.create({
  cards: { flexDirection: "row", overflow: "hidden", paddingLeft: SCREEN_PADDING },
  texts: { flex: 1, justifyContent: "space-evenly" },
  centered: { alignItems: "center" },
  line: { height: 12, width: "60%" },
  name: { width: "80%" },
});

/** The placeholder of a rail that is still loading, with boxes in the shape of its cards. */
export const RailPlaceholder = ({
  gap = SCREEN_PADDING,
  height,
  isRound,
  photoHeight,
  width,
}: RailPlaceholderProps) => {
  const cardCount = Math.ceil(useWindowDimensions().width / (width + gap));
  const lineCount = Math.round((height - photoHeight) / LINE_HEIGHT);
  return (
    <Rail>
      <Pulse style={styles.cards}>
        {Array.from({ length: cardCount }, (_, card) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the cards are all the same.
          <View key={card} style={{ height, marginRight: gap, width }}>
            <LoadingBox
              isStatic
              style={{ borderRadius: isRound ? photoHeight / 2 : 8, height: photoHeight, width }}
            />
            <View style={[styles.texts, isRound && styles.centered]}>
              {Array.from({ length: lineCount }, (_, line) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the order of the lines never changes.
                <LoadingBox isStatic key={line} style={[styles.line, line === 0 && styles.name]} />
              ))}
            </View>
          </View>
        ))}
      </Pulse>
    </Rail>
  );
};

import { ScrollView, type StyleProp, type ViewStyle } from "react-native";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { styles } from "./ChatBar.styles";

type MoodsProps = {
  buttonStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  moods: readonly { emoji: string | null; id: number }[];
  onPress: (id: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** Emoji buttons that send a mood to the chat with a single press. */
export const Moods = ({ buttonStyle, contentContainerStyle, moods, onPress, style }: MoodsProps) => (
  <ScrollView
    contentContainerStyle={[styles.moods, contentContainerStyle]}
    horizontal
    scrollsToTop={false}
    showsHorizontalScrollIndicator={false}
    style={style}
  >
    {moods.map(({ emoji, id }) => (
      <Touchable
        allowsRapidPresses
        hitSlop={1}
        key={id}
        onPress={() => onPress(id)}
        style={[styles.mood, buttonStyle]}
      >
        <Text style={styles.emoji}>{emoji}</Text>
      </Touchable>
    ))}
  </ScrollView>
);

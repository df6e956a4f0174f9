import { View } from "react-native";
import { TextButton } from ".";

const row = { alignItems: "flex-start", flexDirection: "row", flexWrap: "wrap", gap: 8 } as const;

export const states = {
  colors: (
    <View style={row}>
      {Object.values(TextButton.COLORS).map((color) => (
        <TextButton color={color} key={color}>
          {color.toLowerCase()}
        </TextButton>
      ))}
    </View>
  ),
  "with icons and sizes": (
    <View style={row}>
      <TextButton icon="starOutlined" iconType="LEADING">
        Edit
      </TextButton>
      <TextButton icon="share" iconType="TRAILING" size="footnote">
        Share
      </TextButton>
      <TextButton size="subtitle2">View more</TextButton>
      <TextButton icon="starOutlined" iconType="LEADING" isDisabled>
        Disabled
      </TextButton>
    </View>
  ),
  "with a long label": (
    <View style={row}>
      <TextButton icon="starOutlined" iconType="LEADING">
        Write a review of the class that you took this morning
      </TextButton>
    </View>
  ),
};

import { Text, type TextSize } from ".";

const SIZES = Object.values<TextSize>(Text.SIZES);

export const states = {
  ...Object.fromEntries(
    SIZES.map((size) => [
      size,
      <Text key={size} numberOfLines={1} size={size}>
        Morning yoga with Anna
      </Text>,
    ]),
  ),
  "no size": <Text>Morning yoga with Anna</Text>,
  "cut after two lines": (
    <Text numberOfLines={2} size="body1">
      Stretch, breathe and start the day awake. Bring a mat, a towel and some water; everything else is there.
      The doors open ten minutes before the class.
    </Text>
  ),
};

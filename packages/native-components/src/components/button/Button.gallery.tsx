/*
 * Gallery states of the legacy button, covering its colors, its sizes and the ways in which it
 * treats images. Colors and sizes are read from the constants attached to `Button`, so a new one
 * shows up here without a change. The remaining states combine props whose interplay is easy to
 * break, such as tinting, a separate image action and a disabled button with a long label.
 */
import { View } from "react-native";
import { assets } from "../../assets";
import { Button } from ".";

/**
 * `as const` keeps values such as "row" as literal types, which the style types require.
 */
const row = { alignItems: "center", flexDirection: "row", flexWrap: "wrap", gap: 12 } as const;
const onPress = () => {};

/** A green drop. */
const ICON =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 24 24'%3E%3Cpath fill='%2341BB8D' d='M12 2l6 9a7 7 0 1 1-12 0z'/%3E%3C/svg%3E";

/**
 * The colors lie on a green background, so that the white and half-transparent fills stand out.
 * The pictures given by `uri` appear tinted on two buttons and in their own color on the third.
 */
export const states = {
  colors: (
    <View style={[row, { backgroundColor: "#7A9A6B", padding: 8 }]}>
      {Object.values(Button.COLORS).map((color) => (
        <Button color={color} key={color} prependImage={assets.tick}>
          {color}
        </Button>
      ))}
    </View>
  ),
  "sizes, with images": (
    <View style={row}>
      {Object.values(Button.SIZES).map((size) => (
        <Button appendImage={assets.arrow} key={size} prependImage={assets.lock} size={size}>
          {size}
        </Button>
      ))}
    </View>
  ),
  "an image with its own color, and one with its own action": (
    <View style={row}>
      <Button imageShouldTint={false} prependImage={assets.message}>
        Message
      </Button>
      <Button
        appendImage={assets.close}
        color="blue"
        imageLabel="Remove"
        onPressImage={onPress}
        size="medium"
      >
        Yoga
      </Button>
    </View>
  ),
  "pictures of the server": (
    <View style={row}>
      <Button color="blue" prependImage={{ uri: ICON }}>
        Swimming
      </Button>
      <Button prependImage={{ uri: ICON }}>Diving</Button>
      <Button imageShouldTint={false} prependImage={{ uri: ICON }}>
        Rowing
      </Button>
    </View>
  ),
  "disabled, with a long label": (
    <Button appendImage={assets.arrow} color="pink" disabled isFullWidth size="large">
      Send the code to my phone number once more
    </Button>
  ),
};

/*
 * Sample states of the icon button: a row with each type enabled, and the same row disabled.
 */
import { View } from "react-native";
import { IconButton } from ".";

/**
 * Without `as const`, `flexDirection` would widen to `string`, which the style type rejects.
 */
const row = { flexDirection: "row", gap: 16 } as const;
/**
 * Taken from the component, so a new type appears in both rows.
 */
const TYPES = Object.values(IconButton.TYPES);

export const states = {
  types: (
    <View style={row}>
      {TYPES.map((type) => (
        <IconButton aria-label={type.toLowerCase()} icon="messageOutlined" key={type} type={type} />
      ))}
    </View>
  ),
  disabled: (
    <View style={row}>
      {TYPES.map((type) => (
        <IconButton
          aria-label={type.toLowerCase()}
          icon="messageOutlined"
          isDisabled
          key={type}
          type={type}
        />
      ))}
    </View>
  ),
};

import { Text } from "../text";
import { TextInput } from "../textInput";
import { LabeledRow } from ".";

export const isFullWidth = true;

export const states = {
  "a text that leads on": (
    <LabeledRow label="Favorites" onPress={() => {}}>
      <Text numberOfLines={1}>Yoga, Pilates, Boxing, Dance, Running, Cycling, Climbing</Text>
    </LabeledRow>
  ),
  "a field": (
    <LabeledRow label="First Name">
      <TextInput aria-label="First Name" defaultValue="Anna" />
    </LabeledRow>
  ),
};

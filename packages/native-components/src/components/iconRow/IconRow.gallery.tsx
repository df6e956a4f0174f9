/*
 * Sample states of the form row: pressable with the default arrow, pressable with a value that
 * replaces the arrow, and not pressable around a text field.
 */
import { Text } from "../text";
import { TextInput } from "../textInput";
import { IconRow } from ".";

export const isFullWidth = true;

export const states = {
  "a choice": (
    <IconRow icon="muscle" onPress={() => {}}>
      <Text>All Levels</Text>
    </IconRow>
  ),
  "a choice with its value": (
    <IconRow end={<Text>60 Minutes</Text>} icon="timerOutlined" onPress={() => {}}>
      <Text>Duration</Text>
    </IconRow>
  ),
  "a field": (
    <IconRow icon="text">
      <TextInput aria-label="Description" multiline numberOfLines={4} placeholder="Add description" />
    </IconRow>
  ),
};

import { StyleSheet, View } from "react-native";
import { Chip } from "../chip";

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
});

type Choice<Id> = {
  /** The value that is chosen. A choice without one isn't offered. */
  id?: Id | null;
  /** Differs from the labels of all other choices. */
  label: string;
  isDisabled?: boolean | null;
  isSelected?: boolean | null;
};

type ChoiceChipsProps<Id> = {
  choices?: readonly Choice<Id>[] | null;
  /** Takes the `id` of a pressed choice. What is selected is the caller's to change. */
  onChange?: (id: Id) => void;
};

export const ChoiceChips = <Id extends string | number>({ choices, onChange }: ChoiceChipsProps<Id>) => (
  <View style={styles.row}>
    {choices?.map(({ id, isDisabled, isSelected, label }) =>
      id == null || id === "" ? null : (
        <Chip
          aria-selected={isSelected ?? false}
          color={isSelected ? "BLUE" : "GRAY"}
          isDisabled={isDisabled}
          key={label}
          onPress={() => onChange?.(id)}
        >
          {label}
        </Chip>
      ),
    )}
  </View>
);

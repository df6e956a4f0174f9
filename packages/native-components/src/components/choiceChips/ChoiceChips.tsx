import { StyleSheet, View } from "react-native";
import { Chip } from "../chip";

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
});

type Choice<Id> = {
  /** The value of the choice. A choice without a value isn't shown. */
  id?: Id | null;
  /** Must be unique among the choices. */
  label: string;
  isDisabled?: boolean | null;
  isSelected?: boolean | null;
};

type ChoiceChipsProps<Id> = {
  choices?: readonly Choice<Id>[] | null;
  /** Called with the `id` of the pressed choice. The caller has to update `isSelected`. */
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

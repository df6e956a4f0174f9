/*
 * Shows the choice between unlimited and limited capacity, with a number field for the latter. It
 * keeps no state of its own: each change goes out through `onChange` and comes back as props.
 * Leaving the screen is what saves, so an invalid choice is reported at that moment, in an alert.
 */
import { ScrollView, View } from "react-native";
import { ErrorAlert } from "../../components/alert";
import { RadioRow } from "../../components/radioRow";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { ScreenTitle } from "../../context/screenTitle";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./CapacityPicker.styles";
import { ERROR_TEXTS, type ErrorCode, parseCapacity } from "./CapacityPicker.utils";

type CapacityValues = { capacity?: number | null; hasLimitedCapacity: boolean };

type CapacityPickerProps = CapacityValues & {
  /**
   * Selects the text in `ERROR_TEXTS`. Null means that there is no error to show.
   */
  errorCode: ErrorCode | null;
  /**
   * Receives only the changed fields. Switching to "Unlimited" sends no `capacity`, so a number
   * typed earlier isn't overwritten.
   */
  onChange: (changes: Partial<CapacityValues>) => void;
  onCloseError: () => void;
  /**
   * Runs on "Back". The parent validates first, and stays on this screen if the choice is invalid.
   */
  onSave: () => void;
};

/**
 * Lets an instructor choose how many people can book a class. "Back" returns the choice to the class form.
 */
export const CapacityPicker = ({
  capacity,
  errorCode,
  hasLimitedCapacity,
  onChange,
  onCloseError,
  onSave,
}: CapacityPickerProps) => {
  const themed = useThemeStyles(stylesheets);
  // The field shows the parsed number, not the raw text: "12a" becomes 12. Clearing it gives
  // undefined, which shows as an empty field followed by "---". A typed 0 is kept and displayed,
  // but `validateCapacity` rejects it on saving. `maxLength` keeps the number to ten digits, which
  // JavaScript represents exactly.
  return (
    <ScreenFrame onPressBack={onSave}>
      <ScreenTitle title="Capacity" />
      <ScrollView keyboardShouldPersistTaps="handled">
        <View aria-label="Capacity" role="radiogroup">
          <RadioRow
            isSelected={!hasLimitedCapacity}
            label="Unlimited"
            onPress={() => onChange({ hasLimitedCapacity: false })}
          />
          <RadioRow
            isSelected={hasLimitedCapacity}
            label="Limited"
            onPress={() => onChange({ hasLimitedCapacity: true })}
          />
        </View>
        {hasLimitedCapacity && (
          <View style={themed("row")}>
            <Text style={stylesheets.main.label}># of attendees</Text>
            <TextInput
              aria-label="# of attendees"
              autoFocus
              keyboardType="numeric"
              maxLength={10}
              onChangeText={(text) => onChange({ capacity: parseCapacity(text) })}
              selectTextOnFocus
              style={stylesheets.main.number}
              value={`${capacity ?? ""}`}
            />
            {capacity == null && <Text>---</Text>}
          </View>
        )}
      </ScrollView>
      <ErrorAlert onClose={onCloseError} text={errorCode && ERROR_TEXTS[errorCode]} title="Oops!" />
    </ScreenFrame>
  );
};

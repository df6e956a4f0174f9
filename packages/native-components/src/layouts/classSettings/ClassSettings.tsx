import { useRef } from "react";
import { type TextInputInstance, View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { PressArea } from "../../components/pressArea";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { TextButton } from "../../components/textButton";
import { TextInput } from "../../components/textInput";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateFocus } from "../../utilities/handlers";
import { stylesheets } from "./ClassSettings.styles";
import { parseHours } from "./ClassSettings.utils";

type ClassSettingsProps = {
  canSave: boolean;
  /** Whether the saved number of hours couldn't be loaded. */
  hasFailed: boolean;
  hours: number | null;
  isLoading: boolean;
  onBack: () => void;
  onChange: (hours: number | null) => void;
  onSave: () => void;
};

const { main } = stylesheets;

export const ClassSettings = ({
  canSave,
  hasFailed,
  hours,
  isLoading,
  onBack,
  onChange,
  onSave,
}: ClassSettingsProps) => {
  const themed = useThemeStyles(stylesheets);
  const inputRef = useRef<TextInputInstance>(null);
  return (
    <ScreenFrame
      onPressBack={onBack}
      right={
        <TextButton color="BLUE" isDisabled={!canSave} onPress={onSave}>
          Save
        </TextButton>
      }
      title="Class Settings"
    >
      <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
        <View style={themed("content")}>
          <PressArea onPress={() => generateFocus(inputRef)()} style={main.row}>
            <Text style={main.label}>Refund Policy</Text>
            <TextInput
              aria-label="Refund Policy: hours before class"
              // This keyboard has no comma, which `parseHours` can't read.
              keyboardType="number-pad"
              maxLength={3}
              onChangeText={(text) => onChange(parseHours(text))}
              selectTextOnFocus
              setRef={inputRef}
              style={main.hours}
              value={`${hours ?? ""}`}
            />
            <Text>hours</Text>
          </PressArea>
          <Text size="finePrint">
            If a user cancels their attendance less than this many hours before class begins, they will not be
            refunded.
          </Text>
        </View>
      </AsyncContent>
    </ScreenFrame>
  );
};

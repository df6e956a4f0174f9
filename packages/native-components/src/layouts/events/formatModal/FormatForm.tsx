/*
 * Shows a button for each class format and one that applies the choice. It keeps no state: the
 * chosen format comes from the caller, a press hands the new one to `setFormat`, and the sheet
 * closes only through `onApply`.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "../../../components/button";
import { ApplyButton } from "../../../components/filterSheet";
import { type EventsParams, getFormatTitle } from "../Events.utils";

/**
 * The undefined entry is a choice too, one without a format. It is highlighted when `format` is
 * undefined.
 */
const FORMATS = ["virtual", "inPerson", "venue", undefined] as const;

const styles = StyleSheet.create({ choices: { alignItems: "center", gap: 12, paddingBottom: 12 } });

type FormatFormProps = Pick<EventsParams, "format"> & {
  onApply: () => void;
  setFormat: (format: EventsParams["format"]) => void;
};

export const FormatForm = ({ format, onApply, setFormat }: FormatFormProps) => (
  <>
    <View style={styles.choices}>
      {FORMATS.map((choice) => (
        <Button
          aria-selected={choice === format}
          color={choice === format ? "blue" : "transparent"}
          key={choice ?? "all"}
          onPress={() => setFormat(choice)}
          size="medium"
        >
          {getFormatTitle(choice)}
        </Button>
      ))}
    </View>
    <ApplyButton marginTop={44} onPress={onApply} />
  </>
);

import { useState } from "react";
import { ScrollView, type ScrollViewProps, View } from "react-native";
import { KeyboardAwareScrollView } from "react-native-keyboard-controller";
import { platform } from "../platform";
import { KeyboardSpacer } from "./KeyboardSpacer";
import type { KeyboardFormComponent } from "./types";

export { KeyboardSpacer } from "./KeyboardSpacer";

/** Between the focused field and what stands below the form. */
const GAP = 16;

const MAX_KEYBOARD_HEIGHT = 1000;

type FieldsProps = ScrollViewProps & { footerHeight: number };

/** Android itself scrolls to the focused field when a form becomes shorter. */
const AndroidFields = ({ footerHeight: _, ...props }: FieldsProps) => <ScrollView {...props} />;

const IphoneFields = ({ footerHeight, ...props }: FieldsProps) => (
  <KeyboardAwareScrollView
    {...props}
    bottomOffset={footerHeight + GAP}
    // The library makes room for the keyboard after the last field, too. This takes it back: there is some below the form.
    extraKeyboardSpace={-MAX_KEYBOARD_HEIGHT}
    mode="layout"
  />
);

const Fields = platform === "ios" ? IphoneFields : AndroidFields;

export const KeyboardForm: KeyboardFormComponent = ({ footer, ...props }) => {
  const [footerHeight, setFooterHeight] = useState(0);
  return (
    <>
      <Fields keyboardShouldPersistTaps="handled" {...props} footerHeight={footerHeight} />
      <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>{footer}</View>
      <KeyboardSpacer />
    </>
  );
};

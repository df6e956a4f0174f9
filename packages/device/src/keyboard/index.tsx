import { useState } from "react";
import { ScrollView, type ScrollViewProps, View } from "react-native";
import { KeyboardAwareScrollView } from "react-native-keyboard-controller";
import { platform } from "../platform";
import { KeyboardSpacer } from "./KeyboardSpacer";
import type { KeyboardFormComponent } from "./types";

export { KeyboardSpacer } from "./KeyboardSpacer";

/** Space between the focused field and the footer. */
const GAP = 16;

const MAX_KEYBOARD_HEIGHT = 1000;

type FieldsProps = ScrollViewProps & { footerHeight: number };

/** The form's fields on Android, which scrolls to the focused field by itself when the keyboard makes the form shorter. */
const AndroidFields = ({ footerHeight: _, ...props }: FieldsProps) => <ScrollView {...props} />;

const IphoneFields = ({ footerHeight, ...props }: FieldsProps) => (
  <KeyboardAwareScrollView
    {...props}
    bottomOffset={footerHeight + GAP}
    // The library also adds space for the keyboard after the last field. This negative value removes it, because the
    // `KeyboardSpacer` below the form already provides that space.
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

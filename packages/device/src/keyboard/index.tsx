import { use, useState } from "react";
import { ScrollView, type ScrollViewProps, View } from "react-native";
import { KeyboardAwareScrollView } from "react-native-keyboard-controller";
import { platform } from "../platform";
import { IsKeyboardOpenContext } from "./KeyboardInsetsProvider";
import { KeyboardSpacer } from "./KeyboardSpacer";
import type { KeyboardFormComponent, UseIsTyping } from "./types";

export { KeyboardSpacer } from "./KeyboardSpacer";

/** Space between the focused field and the footer. */
const GAP = 16;

const MAX_KEYBOARD_HEIGHT = 1000;

type FieldsProps = ScrollViewProps & { footerHeight: number };

/** The form's fields on Android. Android itself scrolls to the focused field when the keyboard opens. */
const AndroidFields = ({ footerHeight: _, ...props }: FieldsProps) => <ScrollView {...props} />;

const IphoneFields = ({ footerHeight, ...props }: FieldsProps) => (
  <KeyboardAwareScrollView
    {...props}
    bottomOffset={footerHeight + GAP}
    // Remove the space that the library adds for the keyboard. The `KeyboardSpacer` below the form already
    // provides it.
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

export const useIsTyping: UseIsTyping = (isFocused) => {
  const isKeyboardOpen = use(IsKeyboardOpenContext);
  return isFocused && (platform === "ios" || isKeyboardOpen);
};

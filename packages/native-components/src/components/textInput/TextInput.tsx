import type { ComponentRef, Ref } from "react";
import { TextInput as PlatformTextInput, type TextInputProps as PlatformTextInputProps } from "react-native";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { isIos } from "../../utilities/platform";
import { getThemeColor } from "../../utilities/theme";
import { autoGrow } from "./autoGrow";
import { selectTextOnFocusProps } from "./selectTextOnFocusProps";
import { stylesheets } from "./TextInput.styles";
import { getMultilineStyle } from "./TextInput.utils";
import { usePendingInput } from "./usePendingInput";

/** Android lays it over the text as it is; an iPhone makes a pale one of the cursor's colour. */
const ANDROID_SELECTION = "rgba(128, 128, 128, 0.4)";

export type TextInputProps = Omit<PlatformTextInputProps, "children" | "value"> & {
  value?: string | null;
  /** The text when there is no `value`. */
  children?: string | null;
  /** Of a field of several lines, where its style doesn't say it. */
  lineHeight?: number;
  /** A field of several lines grows with its text. Its style may give it more height from the start. */
  multiline?: boolean;
  /** The most lines that such a field grows to. Without a limit it always shows its whole text. */
  numberOfLines?: number;
  /** Receives the platform's input, so that it can be focused from outside. */
  setRef?: Ref<ComponentRef<typeof PlatformTextInput>>;
};

export const TextInput = ({
  children,
  lineHeight,
  multiline = false,
  numberOfLines,
  selectionColor,
  setRef,
  style,
  value,
  ...props
}: TextInputProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  // A text that the server doesn't have is an empty one; without any value the platform keeps the text itself.
  const text = value ?? children ?? (value === null ? "" : undefined);
  const markAsTyped = usePendingInput(text);
  const cursorColor = selectionColor ?? getThemeColor({ key: "text", theme });
  return (
    <PlatformTextInput
      allowFontScaling={false}
      // An iPhone names a field by its placeholder only as long as nothing is typed.
      aria-label={props.placeholder}
      cursorColor={cursorColor}
      multiline={multiline}
      placeholderTextColor={getThemeColor({ key: "components.search.placeholder", theme })}
      ref={setRef}
      selectionColor={isIos ? cursorColor : ANDROID_SELECTION}
      selectionHandleColor={cursorColor}
      style={themed("input", [
        multiline && [getMultilineStyle({ lineHeight, numberOfLines, style }), autoGrow.style],
        style,
      ])}
      value={text}
      {...(multiline && autoGrow.props)}
      {...(props.selectTextOnFocus && selectTextOnFocusProps)}
      {...props}
      onChangeText={(typed) => {
        markAsTyped();
        props.onChangeText?.(typed);
      }}
    />
  );
};

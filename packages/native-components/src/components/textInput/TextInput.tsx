import type { ComponentRef, Ref } from "react";
import { TextInput as PlatformTextInput, type TextInputProps as PlatformTextInputProps } from "react-native";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { isIos } from "../../utilities/platform";
import { getThemeColor, THEMES } from "../../utilities/theme";
import { autoGrow } from "./autoGrow";
import { selectTextOnFocusProps } from "./selectTextOnFocusProps";
import { stylesheets } from "./TextInput.styles";
import { getMultilineStyle } from "./TextInput.utils";
import { usePendingInput } from "./usePendingInput";

/** The color has to be translucent, because Android draws it over the selected text. */
const ANDROID_SELECTION = "rgba(128, 128, 128, 0.4)";

export type TextInputProps = Omit<PlatformTextInputProps, "children" | "value"> & {
  value?: string | null;
  /** The text to show if there is no `value`. */
  children?: string | null;
  /** The line height of a multiline field if its `style` doesn't set one. */
  lineHeight?: number;
  /** Whether the field grows with its text. Its `style` can set a greater height to start with. */
  multiline?: boolean;
  /**
   * The maximum number of lines that a multiline field grows to. Without a limit, it always shows the whole
   * text.
   */
  numberOfLines?: number;
  /** Receives the platform's input, so that the caller can focus it. */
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
  // If `value` is null, the field is empty. If neither `value` nor `children` is given, the platform manages
  // the text itself.
  const text = value ?? children ?? (value === null ? "" : undefined);
  const markAsTyped = usePendingInput(text);
  const cursorColor = selectionColor ?? getThemeColor({ key: "text", theme });
  return (
    <PlatformTextInput
      allowFontScaling={false}
      // The placeholder is also the label. iPhones only read the placeholder aloud while the field is empty.
      aria-label={props.placeholder}
      cursorColor={cursorColor}
      keyboardAppearance={theme === THEMES.dark ? "dark" : "light"}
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

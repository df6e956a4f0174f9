import type { ComponentRef, Ref } from "react";
import { TextInput as PlatformTextInput, type TextInputProps as PlatformTextInputProps } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import { getThemeColor, getThemeStyles, type Theme } from "../../utilities/theme";
import { getHeightStyle } from "./getHeightStyle";
import { stylesheets } from "./TextInput.styles";
import type { HeightRange } from "./TextInput.utils";

export type TextInputProps = Omit<PlatformTextInputProps, "children" | "value"> & {
  value?: string | null;
  /** The text when there is no `value`. */
  children?: string | null;
  /** Receives the platform's input, so that it can be focused from outside. */
  setRef?: Ref<ComponentRef<typeof PlatformTextInput>>;
};

type TextInputViewProps = TextInputProps & { heights: HeightRange; theme?: Theme };

const TextInputView = ({
  children,
  heights,
  multiline,
  setRef,
  style,
  theme,
  value,
  ...props
}: TextInputViewProps) => (
  <PlatformTextInput
    allowFontScaling={false}
    multiline={multiline}
    placeholderTextColor={getThemeColor({ key: "components.search.placeholder", theme })}
    ref={setRef}
    selectionColor={getThemeColor({ key: "text", theme })}
    style={[
      getThemeStyles({ styleKeys: "input", stylesheets, theme, custom: style }),
      multiline && getHeightStyle(heights),
    ]}
    // A text that the server doesn't have is an empty one; without any value the platform keeps the text itself.
    value={value ?? children ?? (value === null ? "" : undefined)}
    {...props}
  />
);

export const TextInput = withTheme(TextInputView);

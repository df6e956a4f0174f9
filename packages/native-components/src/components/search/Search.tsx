/*
 * A search field with an optional icon in front and a "Clear" button behind the text. The text
 * belongs to the caller: typing goes out through `onChangeSearch` and has to come back as `search`
 * to stay in the field. The only state kept here is the focus, which changes the border color.
 * What a press on "Clear" does is decided in `generateClear`.
 */
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { assets } from "../../assets";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Picture, type PictureSource } from "../picture";
import { TextInput, type TextInputProps } from "../textInput";
import { Touchable } from "../touchable";
import { stylesheets } from "./Search.styles";
import { generateClear } from "./Search.utils";

type SearchProps = Pick<TextInputProps, "onBlur" | "onFocus" | "returnKeyType"> & {
  /**
   * Null and undefined show as an empty text, which keeps the input controlled.
   */
  search?: string | null;
  onChangeSearch?: (search: string) => void;
  /** Replaces the default action of the "Clear" button. */
  onClear?: (() => void) | null;
  placeholderText?: string | null;
  /** An icon in front of the text. */
  prependIcon?: PictureSource | null;
  shouldAutoFocus?: boolean;
  /**
   * Hides the button even if there is a text. Without a text, it is hidden anyway.
   */
  shouldHideClear?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const Search = ({
  onBlur,
  onChangeSearch,
  onClear,
  onFocus,
  placeholderText,
  prependIcon,
  returnKeyType = "search",
  search,
  shouldAutoFocus = false,
  shouldHideClear = false,
  style,
}: SearchProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  // Tracked here because the border belongs to the row around the input, not to the input itself.
  const [isFocused, setIsFocused] = useState(false);
  // An empty string also falls back to "Search", since this text is the accessible name of the
  // field as well.
  const placeholder = placeholderText || "Search";
  return (
    <View style={[stylesheets.main.container, style]}>
      <View style={themed(["inner", isFocused && "innerFocused"])}>
        {prependIcon && (
          <Picture height={14} source={prependIcon} style={stylesheets.main.picture} width={14} />
        )}
        <TextInput
          aria-label={placeholder}
          autoCorrect={false}
          autoFocus={shouldAutoFocus}
          onBlur={(event) => {
            // The border needs this event too, so the caller's handler is called from here instead
            // of being passed straight to the input.
            setIsFocused(false);
            onBlur?.(event);
          }}
          onChangeText={onChangeSearch}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          placeholder={placeholder}
          returnKeyType={returnKeyType}
          role="searchbox"
          style={[stylesheets.main.input, prependIcon && stylesheets.main.inputWithPicture]}
          underlineColorAndroid="transparent"
          value={search ?? ""}
        />
        {!!search && !shouldHideClear && (
          <Touchable
            aria-label="Clear"
            hitSlop={10}
            onPress={generateClear({ onChangeSearch, onClear })}
            style={themed("clear")}
          >
            <Picture
              color={getThemeColor({ key: "components.search.clearBtnIcon", theme })}
              height={12}
              source={assets.close}
              width={12}
            />
          </Touchable>
        )}
      </View>
    </View>
  );
};

import type { ReactNode } from "react";
import { Text as PlatformText, type TextProps as PlatformTextProps } from "react-native";
import { ScreenTitle } from "../../context/screenTitle";
import { useThemeStyles } from "../../hooks/useTheme";
import { isAccidentalDoubleTap } from "../touchable";
import { Announcement } from "./Announcement";
import { multiLineStyle, oneLineStyle } from "./lineStyles";
import { stylesheets } from "./Text.styles";

export const SIZES = {
  body1: "body1",
  body2: "body2",
  finePrint: "finePrint",
  footnote: "footnote",
  headline: "headline",
  subtitle1: "subtitle1",
  subtitle2: "subtitle2",
  title1: "title1",
  title2: "title2",
  title3: "title3",
} as const;

export type TextSize = keyof typeof SIZES;

type TextProps = Omit<PlatformTextProps, "onPress"> & {
  /** Turns a part of a sentence into a link. For a control that stands alone, use `Touchable`. */
  onPress?: (() => void) | null;
  size?: TextSize | null;
};

const isText = (part: ReactNode) => typeof part === "string" || typeof part === "number";

/**
 * Text in the app's typeface. It ignores the system's font size, because the layouts are designed for the
 * app's own sizes.
 */
export const Text = ({ numberOfLines, onPress, size, style, ...props }: TextProps) => {
  const themed = useThemeStyles(stylesheets);
  const isHeading = props.role === "heading";
  const isEmptyHeading = isHeading && [props.children].flat().every((part) => part == null || part === "");
  const text = (
    <PlatformText
      allowFontScaling={false}
      numberOfLines={numberOfLines}
      style={[
        numberOfLines != null && (numberOfLines === 1 ? oneLineStyle : multiLineStyle),
        themed(["text", size && SIZES[size]], style),
      ]}
      {...(onPress && { onPress: (event) => isAccidentalDoubleTap(event) || onPress(), role: "link" })}
      {...props}
      // While its text is loading, a heading would only confuse users of screen readers.
      {...(isEmptyHeading && { role: undefined })}
    />
  );
  if (!isHeading && !props["aria-live"] && props.role !== "alert" && props.role !== "status") return text;
  const plainText = [props.children].flat().filter(isText).join("");
  return (
    <>
      {text}
      {isHeading ? <ScreenTitle title={plainText} /> : <Announcement text={plainText} />}
    </>
  );
};

import { createContext, type ReactNode, use } from "react";
import { StyleSheet, Text, type TextProps } from "react-native";
import { getElementStyles } from "../../utilities/elementStyles";

const IsInTextContext = createContext(false);

const reset = {
  backgroundColor: "transparent",
  border: "0 solid black",
  boxSizing: "border-box",
  color: "black",
  display: "inline",
  font: "14px System",
  listStyle: "none",
  margin: 0,
  padding: 0,
  position: "relative",
  textAlign: "start",
  textDecoration: "none",
  whiteSpace: "pre-wrap",
  wordWrap: "break-word",
};

const cut = { maxWidth: "100%", textOverflow: "ellipsis" };

/** As the library has them. Those named "raw" lie below all others. */
const styles = StyleSheet.create({
  text$raw: reset,
  textHasAncestor$raw: {
    ...reset,
    color: "inherit",
    font: "inherit",
    textAlign: "inherit",
    whiteSpace: "inherit",
  },
  oneLine: { ...cut, overflow: "hidden", whiteSpace: "nowrap", wordWrap: "normal" },
  lines: { ...cut, display: "-webkit-box", overflow: "clip", WebkitBoxOrient: "vertical" },
} as Record<"lines" | "oneLine" | "text$raw" | "textHasAncestor$raw", object>);

const isOnlyWords = (children: ReactNode): boolean =>
  Array.isArray(children) ? children.every(isOnlyWords) : typeof children !== "object" || children === null;

/**
 * The library prepares each text for touches, measuring and other texts within it. Most are only words, which need nothing
 * but their element.
 */
export const PlatformText = ({ allowFontScaling, children, numberOfLines, style, ...props }: TextProps) => {
  const isInText = use(IsInTextContext);
  if (!isOnlyWords(children) || Object.values(props).some((value) => value !== undefined)) {
    return (
      <IsInTextContext value>
        <Text {...props} numberOfLines={numberOfLines} style={style}>
          {children}
        </Text>
      </IsInTextContext>
    );
  }
  const lines = numberOfLines ?? 0;
  const element = getElementStyles([
    lines > 1 && { WebkitLineClamp: lines },
    isInText ? styles.textHasAncestor$raw : styles.text$raw,
    lines === 1 && styles.oneLine,
    lines > 1 && styles.lines,
    style,
  ]);
  return isInText ? (
    <span {...element}>{children}</span>
  ) : (
    <div dir="auto" {...element}>
      {children}
    </div>
  );
};

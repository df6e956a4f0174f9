import { colors } from "@quorvale/colors";
import { type Dispatch, type ReactNode, type SetStateAction, useState } from "react";
import { type LayoutChangeEvent, View } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";
import { Text } from "../text";
import { GAP, styles } from "./Header.styles";
import { HeaderSection } from "./HeaderSection";

export type HeaderProps = {
  /** A string gets the header's text style. Other content is rendered as it is. */
  title?: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
  onPressLeft?: () => void;
  onPressRight?: () => void;
  leftIsDisabled?: boolean | null;
  rightIsDisabled?: boolean | null;
  backgroundColor?: string;
};

/** The minimum width on each side of the title, which is enough for a round button or a short word. */
const DEFAULT_SIDE_WIDTH = 40;

const getTitleInset = (sideWidth: number) => SCREEN_PADDING + sideWidth + GAP;

export const Header = ({
  backgroundColor = colors.blue[600],
  left,
  leftIsDisabled,
  onPressLeft,
  onPressRight,
  right,
  rightIsDisabled,
  title,
}: HeaderProps) => {
  const [leftWidth, setLeftWidth] = useState(DEFAULT_SIDE_WIDTH);
  const [rightWidth, setRightWidth] = useState(DEFAULT_SIDE_WIDTH);
  const generateOnLayout =
    (setWidth: Dispatch<SetStateAction<number>>) =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      setWidth((current) => Math.max(current, nativeEvent.layout.width));
  // Keeps the title in the middle of the screen if `left` and `right` differ in width. The spacer shrinks if
  // a long title needs the space.
  const spacer = <View style={[styles.spacer, { maxWidth: Math.abs(leftWidth - rightWidth) }]} />;
  return (
    <View style={[styles.header, { backgroundColor }]}>
      <View style={[styles.title, { left: getTitleInset(leftWidth), right: getTitleInset(rightWidth) }]}>
        {leftWidth < rightWidth && spacer}
        <View style={styles.titleContent}>
          {typeof title === "string" ? (
            <Text numberOfLines={2} role="heading" style={styles.titleText}>
              {title}
            </Text>
          ) : (
            title
          )}
        </View>
        {leftWidth > rightWidth && spacer}
      </View>
      <HeaderSection
        content={left}
        isDisabled={leftIsDisabled}
        onLayout={generateOnLayout(setLeftWidth)}
        onPress={onPressLeft}
      />
      <HeaderSection
        content={right}
        isDisabled={rightIsDisabled}
        isRightAligned
        onLayout={generateOnLayout(setRightWidth)}
        onPress={onPressRight}
      />
    </View>
  );
};

/*
 * Renders one side of the header and reports the width of its content. Header uses that width to
 * keep the title clear of both sides.
 */
import type { ReactNode } from "react";
import { type LayoutChangeEvent, View } from "react-native";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { styles } from "./Header.styles";

/**
 * Enlarges the touch area around the text, which alone would be a small target.
 */
const TEXT_HIT_SLOP = { bottom: 16, left: 32, right: 32, top: 16 };

type HeaderSectionProps = {
  /** A string is rendered as a button, and other content as it is. */
  content?: ReactNode;
  /**
   * Only affects text content; an element has to show and handle its disabled state itself.
   */
  isDisabled?: boolean | null;
  /**
   * Moves the content to the right edge and aligns its text there too.
   */
  isRightAligned?: boolean;
  /** Called with the size of the content. */
  onLayout: (event: LayoutChangeEvent) => void;
  /**
   * Ignored if `content` is an element.
   */
  onPress?: () => void;
};

/**
 * Empty content counts as text, so a section with only `onPress` still gets a button, though
 * without a label. With neither text nor `onPress`, there is no button.
 */
const isTextOrEmpty = (content: ReactNode) => content == null || typeof content === "string";

/**
 * `onLayout` sits on the inner view, because the outer one stretches to its share of the header
 * and would report that width instead of the content's.
 */
export const HeaderSection = ({
  content,
  isDisabled,
  isRightAligned = false,
  onLayout,
  onPress,
}: HeaderSectionProps) => (
  <View style={[styles.section, isRightAligned && styles.sectionRight]}>
    <View onLayout={onLayout} style={styles.sectionContent}>
      {isTextOrEmpty(content) && (content || onPress) ? (
        <Touchable disabled={isDisabled ?? false} hitSlop={TEXT_HIT_SLOP} onPress={onPress}>
          <Text
            numberOfLines={1}
            style={[
              styles.sectionText,
              isRightAligned && styles.sectionTextRight,
              isDisabled && styles.sectionTextDisabled,
            ]}
          >
            {content}
          </Text>
        </Touchable>
      ) : (
        content
      )}
    </View>
  </View>
);

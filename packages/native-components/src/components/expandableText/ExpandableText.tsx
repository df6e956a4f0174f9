/*
 * Shows a text in full or cut to a few lines, with a button to switch if the text is long enough.
 * The first layout has no line limit and yields the total count, which then decides whether the
 * limit and the button apply. The caller owns `showMore`.
 */
import { useState } from "react";
import { View } from "react-native";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { styles } from "./ExpandableText.styles";
import { COLLAPSED_LINES, getDetermineTotalNumberOfLines } from "./ExpandableText.utils";
import { LineCountingText } from "./LineCountingText";

type ExpandableTextProps = { children: string; showMore: boolean; toggleShowMore: () => void };

export const ExpandableText = ({ children, showMore, toggleShowMore }: ExpandableTextProps) => {
  // Null until the first layout. A limit before that could cut the count to 3, and a long text
  // would then never become expandable.
  const [totalNumberOfLines, setTotalNumberOfLines] = useState<number | null>(null);
  // A text of exactly 3 lines is shown whole without a button; one of 4 lines is cut to 3.
  const isExpandable = (totalNumberOfLines ?? 0) > COLLAPSED_LINES;
  return (
    <>
      <LineCountingText
        numberOfLines={isExpandable && !showMore ? COLLAPSED_LINES : undefined}
        onTextLayout={getDetermineTotalNumberOfLines({ setTotalNumberOfLines, totalNumberOfLines })}
        style={styles.text}
      >
        {children}
      </LineCountingText>
      {isExpandable && (
        <View style={styles.buttonRow}>
          <Touchable aria-expanded={showMore} hitSlop={13} onPress={toggleShowMore}>
            <Text style={styles.buttonText}>{showMore ? "Read Less" : "Read More"}</Text>
          </Touchable>
        </View>
      )}
    </>
  );
};

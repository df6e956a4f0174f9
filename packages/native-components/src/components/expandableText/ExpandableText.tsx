import { useState } from "react";
import { View } from "react-native";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { CountedText } from "./CountedText";
import { styles } from "./ExpandableText.styles";
import { FOLDED_LINES, getDetermineTotalNumberOfLines } from "./ExpandableText.utils";

type ExpandableTextProps = { children: string; showMore: boolean; toggleShowMore: () => void };

export const ExpandableText = ({ children, showMore, toggleShowMore }: ExpandableTextProps) => {
  const [totalNumberOfLines, setTotalNumberOfLines] = useState<number | null>(null);
  const isLong = (totalNumberOfLines ?? 0) > FOLDED_LINES;
  return (
    <>
      <CountedText
        numberOfLines={isLong && !showMore ? FOLDED_LINES : undefined}
        onTextLayout={getDetermineTotalNumberOfLines({ setTotalNumberOfLines, totalNumberOfLines })}
        style={styles.text}
      >
        {children}
      </CountedText>
      {isLong && (
        <View style={styles.buttonRow}>
          <Touchable aria-expanded={showMore} hitSlop={13} onPress={toggleShowMore}>
            <Text style={styles.buttonText}>{showMore ? "Read Less" : "Read More"}</Text>
          </Touchable>
        </View>
      )}
    </>
  );
};

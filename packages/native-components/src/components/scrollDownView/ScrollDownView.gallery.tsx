/*
 * Samples of the scroll view in boxes of fixed height, which it needs to have something to scroll.
 * One list grows on demand, the other holds a single comment.
 */
import { useState } from "react";
import { View } from "react-native";
import { ContainedButton } from "../containedButton";
import { Text } from "../text";
import { ScrollDownView } from ".";

/**
 * The texts serve as keys. They don't change when the count grows, so the existing rows stay and
 * five new ones follow at the end.
 */
const Comments = () => {
  const [count, setCount] = useState(30);
  return (
    <>
      <View style={{ height: 200 }}>
        <ScrollDownView>
          {Array.from({ length: count }, (_, position) => `Comment ${position + 1}`).map((comment) => (
            <Text key={comment}>{comment}</Text>
          ))}
        </ScrollDownView>
      </View>
      <ContainedButton onPress={() => setCount(count + 5)} size="CONDENSED">
        Add five
      </ContainedButton>
    </>
  );
};

export const states = {
  "leads to its end": <Comments />,
  "too short to scroll": (
    <View style={{ height: 60 }}>
      <ScrollDownView>
        <Text>The only comment</Text>
      </ScrollDownView>
    </View>
  ),
};

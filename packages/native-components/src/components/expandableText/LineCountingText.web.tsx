import { type ComponentProps, type ComponentRef, useEffectEvent, useLayoutEffect, useRef } from "react";
import { View } from "react-native";
import { Text } from "../text";
import { LINE_HEIGHT } from "./ExpandableText.styles";

type LineCountingTextProps = Omit<ComponentProps<typeof Text>, "onTextLayout"> & {
  onTextLayout: (event: { nativeEvent: { lines: undefined[] } }) => void;
};

/**
 * A `Text` that reports its number of lines through `onTextLayout`. Browsers don't support this event, so the
 * number is calculated from the text's height.
 */
export const LineCountingText = ({ onTextLayout, ...props }: LineCountingTextProps) => {
  const box = useRef<ComponentRef<typeof View>>(null);
  const countLines = useEffectEvent(() => {
    const numberOfLines = Math.round((box.current?.clientHeight ?? 0) / LINE_HEIGHT);
    onTextLayout({ nativeEvent: { lines: Array(numberOfLines).fill(undefined) } });
  });
  useLayoutEffect(() => countLines(), []);
  return (
    <View ref={box}>
      <Text {...props} />
    </View>
  );
};

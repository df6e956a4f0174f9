/*
 * Renders a scroll view and, while its end is out of view, a button on top that scrolls there. It
 * keeps no state: measurements go out through `onMeasure`, and the parent answers with
 * `isAtBottom`.
 */
import type { ComponentRef, ReactNode, RefObject } from "react";
import { ScrollView, View } from "react-native";
import { OutlinedButton } from "../outlinedButton";
import { styles } from "./ScrollDownView.styles";
import type { ScrollPosition } from "./ScrollDownView.utils";

type ScrollDownViewProps = {
  children?: ReactNode;
  /**
   * With a buffer of 50, a view of 200 points over 1000 points of content is at the bottom from an
   * offset of 750 on.
   */
  isAtBottom: boolean;
  /**
   * Gets only the fields that an event knows, so the receiver has to keep the others.
   */
  onMeasure: (change: Partial<ScrollPosition>) => void;
  scrollViewRef: RefObject<ComponentRef<typeof ScrollView> | null>;
};

/**
 * Content size and layout are reported separately, because new content can move the end away
 * without any scrolling.
 */
export const ScrollDownView = ({ children, isAtBottom, onMeasure, scrollViewRef }: ScrollDownViewProps) => (
  <View style={styles.container}>
    <ScrollView
      onContentSizeChange={(_, height) => onMeasure({ contentSize: { height } })}
      onLayout={({ nativeEvent }) => onMeasure({ layoutMeasurement: nativeEvent.layout })}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) =>
        onMeasure({ contentOffset, contentSize, layoutMeasurement })
      }
      ref={scrollViewRef}
      scrollEventThrottle={64}
    >
      {children}
    </ScrollView>
    {!isAtBottom && (
      <View style={styles.button}>
        <OutlinedButton
          icon="arrowDown"
          iconType={OutlinedButton.ICON_TYPES.centered}
          onPress={() => scrollViewRef.current?.scrollToEnd({ animated: true })}
        >
          Scroll to the end
        </OutlinedButton>
      </View>
    )}
  </View>
);

import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Content, Place } from "./LazySections.utils";
import { TurnContext } from "./useQueuedValue";
import { SettleContext } from "./useReportSectionState";

const styles = StyleSheet.create({ hidden: { display: "none" }, unseen: { opacity: 0 } });

type SlotProps = {
  children: ReactNode;
  /** False where it would only take the room. */
  hasVisiblePlaceholder: boolean;
  index: number;
  name: string;
  onMeasure: (name: string, height: number) => void;
  onSettle: (name: string, content: Content | undefined) => void;
  onTakeTurn: (index: number, draw: () => void) => void;
  place: Place;
  placeholder: ReactNode;
};

/** The place of one part. While the part isn't shown, its placeholder keeps the room. */
export const Slot = ({
  children,
  hasVisiblePlaceholder,
  index,
  name,
  onMeasure,
  onSettle,
  onTakeTurn,
  place,
  placeholder,
}: SlotProps) => (
  <View onLayout={({ nativeEvent }) => onMeasure(name, nativeEvent.layout.height)}>
    <View style={place !== "shown" && styles.hidden}>
      <TurnContext value={(draw) => onTakeTurn(index, draw)}>
        <SettleContext value={(content) => onSettle(name, content)}>{children}</SettleContext>
      </TurnContext>
    </View>
    {place === "kept" && <View style={!hasVisiblePlaceholder && styles.unseen}>{placeholder}</View>}
  </View>
);

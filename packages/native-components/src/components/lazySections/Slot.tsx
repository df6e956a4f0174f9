import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { ContentState, SlotState } from "./LazySections.utils";
import { EnqueueRenderContext } from "./useQueuedValue";
import { ReportContentContext } from "./useReportSectionState";

const styles = StyleSheet.create({ hidden: { display: "none" }, unseen: { opacity: 0 } });

type SlotProps = {
  children: ReactNode;
  /** False where it would only take the room. */
  hasVisiblePlaceholder: boolean;
  index: number;
  name: string;
  onMeasure: (name: string, height: number) => void;
  onReportContent: (name: string, content: ContentState | undefined) => void;
  onEnqueueRender: (index: number, render: () => void) => void;
  place: SlotState;
  placeholder: ReactNode;
};

/** The place of one part. While the part isn't shown, its placeholder keeps the room. */
export const Slot = ({
  children,
  hasVisiblePlaceholder,
  index,
  name,
  onMeasure,
  onReportContent,
  onEnqueueRender,
  place,
  placeholder,
}: SlotProps) => (
  <View onLayout={({ nativeEvent }) => onMeasure(name, nativeEvent.layout.height)}>
    <View style={place !== "shown" && styles.hidden}>
      <EnqueueRenderContext value={(render) => onEnqueueRender(index, render)}>
        <ReportContentContext value={(content) => onReportContent(name, content)}>
          {children}
        </ReportContentContext>
      </EnqueueRenderContext>
    </View>
    {place === "reserved" && <View style={!hasVisiblePlaceholder && styles.unseen}>{placeholder}</View>}
  </View>
);

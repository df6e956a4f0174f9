import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { ContentState, SlotState } from "./LazySections.utils";
import { EnqueueRenderContext } from "./useQueuedValue";
import { ReportContentContext } from "./useReportSectionState";

const styles = StyleSheet.create({ hidden: { display: "none" }, unseen: { opacity: 0 } });

type SlotProps = {
  children: ReactNode;
  /** False hides the placeholder, which then only reserves the space. */
  hasVisiblePlaceholder: boolean;
  index: number;
  sectionKey: string;
  onMeasure: (sectionKey: string, height: number) => void;
  onReportContent: (sectionKey: string, content: ContentState | undefined) => void;
  onEnqueueRender: (index: number, render: () => void) => void;
  state: SlotState;
  placeholder: ReactNode;
};

/** The place of one section in the list. Until the section is shown, its placeholder reserves the space. */
export const Slot = ({
  children,
  hasVisiblePlaceholder,
  index,
  sectionKey,
  onMeasure,
  onReportContent,
  onEnqueueRender,
  state,
  placeholder,
}: SlotProps) => (
  <View onLayout={({ nativeEvent }) => onMeasure(sectionKey, nativeEvent.layout.height)}>
    <View style={state !== "shown" && styles.hidden}>
      <EnqueueRenderContext value={(render) => onEnqueueRender(index, render)}>
        <ReportContentContext value={(content) => onReportContent(sectionKey, content)}>
          {children}
        </ReportContentContext>
      </EnqueueRenderContext>
    </View>
    {state === "reserved" && <View style={!hasVisiblePlaceholder && styles.unseen}>{placeholder}</View>}
  </View>
);

export { LazySections } from "./LazySections";
export type { LazySection } from "./LazySections.utils";
export { useQueuedValue } from "./useQueuedValue";
export { SETTLE_DELAY_MS, useReportSectionState } from "./useReportSectionState";

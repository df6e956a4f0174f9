import { createContext, use, useEffect } from "react";
import type { ContentState } from "./LazySections.utils";

/** How long an answer waits for those above it, in milliseconds. */
export const SETTLE_DELAY = 250;

/** Tells the sequence around a part what the part has to show. */
export const ReportContentContext = createContext<(content: ContentState | undefined) => void>(() => {});

/** For a part of a sequence: says whether it has something to show, once it knows. */
export const useReportSectionState = (content: "empty" | "filled" | undefined): void => {
  const reportContent = use(ReportContentContext);
  useEffect(() => {
    if (content !== "filled") return reportContent(content);
    reportContent("fresh");
    const timer = setTimeout(() => reportContent("filled"), SETTLE_DELAY);
    return () => clearTimeout(timer);
  }, [content, reportContent]);
};

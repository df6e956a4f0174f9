import { createContext, use, useEffect } from "react";
import type { ContentState } from "./LazySections.utils";

/** How long a section that has just loaded waits for the sections above it, in milliseconds. */
export const SETTLE_DELAY_MS = 250;

/** The function with which a section reports to `LazySections` whether it has something to show. */
export const ReportContentContext = createContext<(content: ContentState | undefined) => void>(() => {});

/** Reports whether the section that calls this hook has something to show. Pass undefined while it loads. */
export const useReportSectionState = (content: "empty" | "filled" | undefined): void => {
  const reportContent = use(ReportContentContext);
  useEffect(() => {
    if (content !== "filled") return reportContent(content);
    reportContent("fresh");
    const timer = setTimeout(() => reportContent("filled"), SETTLE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [content, reportContent]);
};

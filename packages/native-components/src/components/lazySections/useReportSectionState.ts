import { createContext, use, useEffect } from "react";
import type { Content } from "./LazySections.utils";

/** How long an answer waits for those above it, in milliseconds. */
export const SETTLE_DELAY = 250;

/** Tells the sequence around a part what the part has to show. */
export const SettleContext = createContext<(content: Content | undefined) => void>(() => {});

/** For a part of a sequence: says whether it has something to show, once it knows. */
export const useReportSectionState = (content: "empty" | "filled" | undefined): void => {
  const settle = use(SettleContext);
  useEffect(() => {
    if (content !== "filled") return settle(content);
    settle("fresh");
    const moment = setTimeout(() => settle("filled"), SETTLE_DELAY);
    return () => clearTimeout(moment);
  }, [content, settle]);
};

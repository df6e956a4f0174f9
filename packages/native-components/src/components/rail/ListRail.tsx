import type { ComponentProps } from "react";
import { useReportSectionState } from "../lazySections";
import { LoadFailure } from "../loadFailure";
import { Rail } from "./Rail";

type ListRailProps = ComponentProps<typeof Rail> & {
  hasFailed: boolean;
  /** The height of the cards, whose place a failure takes. */
  height: number;
  isEmpty: boolean;
  isLoading: boolean;
};

/** A rail that loads. Without cards it draws nothing, unless they couldn't be loaded. */
export const ListRail = ({ hasFailed, height, isEmpty, isLoading, ...rail }: ListRailProps) => {
  const isShown = hasFailed || !isEmpty;
  useReportSectionState(isLoading ? undefined : isShown ? "filled" : "empty");
  if (!isShown) return null;
  return hasFailed ? (
    <Rail title={rail.title}>
      <LoadFailure isSmall style={{ minHeight: height }} />
    </Rail>
  ) : (
    <Rail {...rail} />
  );
};

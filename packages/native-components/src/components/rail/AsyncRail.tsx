import type { ComponentProps } from "react";
import { useReportSectionState } from "../lazySections";
import { LoadError } from "../loadError";
import { Rail } from "./Rail";

type AsyncRailProps = ComponentProps<typeof Rail> & {
  hasFailed: boolean;
  /** The height of the cards. The error message takes up the same space. */
  height: number;
  isEmpty: boolean;
  isLoading: boolean;
};

/**
 * A horizontal row of cards that come from a query. It renders nothing if there are no cards, and an error
 * message if they couldn't be loaded.
 */
export const AsyncRail = ({ hasFailed, height, isEmpty, isLoading, ...rail }: AsyncRailProps) => {
  const isShown = hasFailed || !isEmpty;
  useReportSectionState(isLoading ? undefined : isShown ? "filled" : "empty");
  if (!isShown) return null;
  return hasFailed ? (
    <Rail title={rail.title}>
      <LoadError isSmall style={{ minHeight: height }} />
    </Rail>
  ) : (
    <Rail {...rail} />
  );
};

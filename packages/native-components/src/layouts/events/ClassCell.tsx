/*
 * When the parent re-renders, keeps a cell's previous output while `item` is the same object,
 * whatever `children` are.
 */
import { memo, type ReactNode } from "react";
import { View } from "react-native";
import type { FoundClass } from "./EventsDataLayer";

type ClassCellProps = { children: ReactNode; item: FoundClass };

export const ClassCell = memo(
  ({ children }: ClassCellProps) => <View>{children}</View>,
  (last, next) => last.item === next.item,
);

/*
 * Separates the access flag from the class's own fields and derives the lock from it: without
 * access, a class is locked unless its format is "IN_PERSON".
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { topPadding } from "../../../utilities/safeArea";
import { Top } from "./Top";
import type { TopClass } from "./Top.fragments";

type TopDataLayerProps = TopClass & { hasAccessToStream: boolean };

export const TopDataLayer = ({ hasAccessToStream, ...classInstance }: TopDataLayerProps) => (
  <Top
    classInstance={classInstance}
    isLocked={!hasAccessToStream && classInstance.format !== "IN_PERSON"}
    topPadding={topPadding({ insets: useSafeAreaInsets() })}
  />
);

import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { AsyncContent } from "../../../components/asyncContent";
import { SCREEN_PADDING } from "../../../utilities/platform";

const styles = StyleSheet.create({ error: { paddingVertical: SCREEN_PADDING } });

/** What a section loads. Until it is there its place is empty, and a failure tells of itself. */
export const SectionContent = ({ children, hasFailed }: { children?: ReactNode; hasFailed: boolean }) => (
  <AsyncContent hasFailed={hasFailed} isSmall style={styles.error}>
    {children}
  </AsyncContent>
);

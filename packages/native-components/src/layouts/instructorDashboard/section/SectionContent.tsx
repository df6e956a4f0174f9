import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { AsyncContent } from "../../../components/asyncContent";
import { SCREEN_PADDING } from "../../../utilities/platform";

const styles = StyleSheet.create({ error: { paddingVertical: SCREEN_PADDING } });

/** The content of a section, or an error message if it couldn't be loaded. Empty while it loads. */
export const SectionContent = ({ children, hasFailed }: { children?: ReactNode; hasFailed: boolean }) => (
  <AsyncContent hasFailed={hasFailed} isSmall style={styles.error}>
    {children}
  </AsyncContent>
);

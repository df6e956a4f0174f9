import type { ReactNode } from "react";
import { withTheme } from "../../hooks/withTheme";
import type { TabsProps } from "./Tabs";
import { TabsView } from "./Tabs";

/** The cast keeps the type of the tabs' keys, which the wrapper forgets. */
export const Tabs = withTheme(TabsView) as <Key>(props: Omit<TabsProps<Key>, "theme">) => ReactNode;

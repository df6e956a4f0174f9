import type { ComponentType } from "react";
import type { Theme } from "../utilities/theme";
import { useTheme } from "./useTheme";

/** Adds the prop `theme` to a component, which is always the current theme. Callers can't set this prop. */
export const withTheme = <Props extends { theme?: Theme }>(View: ComponentType<Props>) => {
  const WithTheme = (props: Omit<Props, "theme">) => {
    const theme = useTheme();
    return <View {...(props as Props)} theme={theme} />;
  };
  return WithTheme;
};

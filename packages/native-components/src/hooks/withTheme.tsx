import type { ComponentType } from "react";
import type { Theme } from "../utilities/theme";
import { useTheme } from "./useTheme";

/** Passes the current theme to a component as the prop `theme`. Callers can't set this prop. */
export const withTheme = <Props extends { theme?: Theme }>(View: ComponentType<Props>) => {
  const WithTheme = (props: Omit<Props, "theme">) => {
    const theme = useTheme();
    return <View {...(props as Props)} theme={theme} />;
  };
  return WithTheme;
};

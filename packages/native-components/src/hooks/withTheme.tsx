import type { ComponentType } from "react";
import type { Theme } from "../utilities/theme";
import { useTheme } from "./useTheme";

/** For views that take their theme as a property: they get the one that is to be drawn, whatever their caller passes. */
export const withTheme = <Props extends { theme?: Theme }>(View: ComponentType<Props>) => {
  const WithTheme = (props: Omit<Props, "theme">) => {
    const theme = useTheme();
    return <View {...(props as Props)} theme={theme} />;
  };
  return WithTheme;
};

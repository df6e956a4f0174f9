import type { ComponentType } from "react";

type ContentColor = "auto" | "dark" | "light";

type SystemBarsProps = {
  /** How Android's three buttons are drawn, where the page ends in another colour than it begins with. */
  buttons?: ContentColor;
  /** How the clock, the symbols and Android's buttons are drawn. "auto" follows the phone's theme. */
  content?: ContentColor;
};

/** The phone's own bars, above and below the app. */
export type SystemBarsComponent = ComponentType<SystemBarsProps>;

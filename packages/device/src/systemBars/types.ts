import type { ComponentType } from "react";

type Content = "auto" | "dark" | "light";

type SystemBarsProps = {
  /** How Android's three buttons are drawn, where the page ends in another colour than it begins with. */
  buttons?: Content;
  /** How the clock, the symbols and Android's buttons are drawn. "auto" follows the phone's theme. */
  content?: Content;
};

/** The phone's own bars, above and below the app. */
export type SystemBarsComponent = ComponentType<SystemBarsProps>;

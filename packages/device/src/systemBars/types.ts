import type { ComponentType } from "react";

type SystemBarsProps = {
  /** How the clock, the symbols and Android's buttons are drawn. "auto" follows the phone's theme. */
  content: "auto" | "dark" | "light";
};

/** The phone's own bars, above and below the app. */
export type SystemBarsComponent = ComponentType<SystemBarsProps>;

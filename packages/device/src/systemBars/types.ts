import type { ComponentType } from "react";

type ContentColor = "auto" | "dark" | "light";

type SystemBarsProps = {
  /**
   * Colour of the buttons in Android's navigation bar. Only needed if the bottom of the page has a different colour than the top.
   */
  buttons?: ContentColor;
  /** Colour of the clock, the status icons and Android's navigation buttons. "auto" follows the phone's theme. */
  content?: ContentColor;
};

/** Sets the colours of the phone's status bar above the app and navigation bar below it. */
export type SystemBarsComponent = ComponentType<SystemBarsProps>;

import type { ComponentType } from "react";

type ContentColor = "auto" | "dark" | "light";

type SystemBarsProps = {
  /**
   * Color of the buttons in Android's navigation bar. Only needed if the bottom of the page has a different
   * color than the top.
   */
  buttons?: ContentColor;
  /**
   * Color of the clock, the status icons and Android's navigation buttons. "auto" follows the phone's theme.
   */
  content?: ContentColor;
};

/** Sets the colors of the phone's status bar, which is above the app, and of the navigation bar below it. */
export type SystemBarsComponent = ComponentType<SystemBarsProps>;

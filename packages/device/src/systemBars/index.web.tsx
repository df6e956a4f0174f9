import { useId, useLayoutEffect } from "react";
import { useColorScheme } from "react-native";
import type { SystemBarsComponent } from "./types";

/**
 * The content colors of all mounted `SystemBars`, by id. As on a phone, the last one to mount takes effect.
 */
const contentColors = new Map<string, "dark" | "light">();

const updateStatusBar = () => {
  const color = [...contentColors.values()].at(-1) ?? "";
  globalThis.frameElement?.setAttribute("data-status-bar", color);
};

/**
 * Sets the color of the status bar in the phone frame that surrounds the app in a wide browser window
 * (`app/src/phoneFrame`). Has no effect elsewhere, because a browser has its own bars.
 */
export const SystemBars: SystemBarsComponent = ({ content }) => {
  const id = useId();
  const systemColor = useColorScheme() === "dark" ? "light" : "dark";
  const color = content === "auto" ? systemColor : content;
  useLayoutEffect(() => {
    // A new color for the same id doesn't change the order.
    if (color) contentColors.set(id, color);
    else contentColors.delete(id);
    updateStatusBar();
  }, [color, id]);
  useLayoutEffect(
    () => () => {
      contentColors.delete(id);
      updateStatusBar();
    },
    [id],
  );
  return null;
};

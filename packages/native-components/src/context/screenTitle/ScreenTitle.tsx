import { use, useEffect, useId } from "react";
import { omit } from "../../utilities/records";
import { ScreenTitleContext } from "./ScreenTitleContext";

/**
 * Sets the title that screen readers announce for the current screen. Only use it on screens without a
 * heading, because headings set the title themselves. Leave `title` empty while its text is loading. Renders
 * nothing.
 */
export const ScreenTitle = ({ title }: { title: string }) => {
  const id = useId();
  const setHeadings = use(ScreenTitleContext);
  // Don't add a cleanup function to this effect. If the old text were removed first, the heading would move
  // to the end of `headings`.
  useEffect(() => setHeadings?.((headings) => ({ ...headings, [id]: title })), [id, setHeadings, title]);
  useEffect(() => () => setHeadings?.((headings) => omit(headings, id)), [id, setHeadings]);
  return null;
};

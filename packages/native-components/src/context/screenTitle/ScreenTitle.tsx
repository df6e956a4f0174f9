import { use, useEffect, useId } from "react";
import { omit } from "../../utilities/records";
import { ScreenTitleContext } from "./ScreenTitleContext";

/**
 * Sets the title of the current screen, which screen readers announce. Only screens without a heading need this component,
 * because headings set the title themselves. Leave `title` empty while its text is still loading. Renders nothing.
 */
export const ScreenTitle = ({ title }: { title: string }) => {
  const id = useId();
  const setHeadings = use(ScreenTitleContext);
  // This effect has no cleanup function, because removing the old text first would move the heading to the end of
  // `headings`.
  useEffect(() => setHeadings?.((headings) => ({ ...headings, [id]: title })), [id, setHeadings, title]);
  useEffect(() => () => setHeadings?.((headings) => omit(headings, id)), [id, setHeadings]);
  return null;
};

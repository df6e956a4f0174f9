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
  // This effect doesn't remove the old text first, because the heading would then move to the end of the list.
  useEffect(() => setHeadings?.((headings) => ({ ...headings, [id]: title })), [id, setHeadings, title]);
  useEffect(() => () => setHeadings?.((headings) => omit(headings, id)), [id, setHeadings]);
  return null;
};

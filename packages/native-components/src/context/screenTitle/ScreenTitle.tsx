import { use, useEffect, useId } from "react";
import { omit } from "../../utilities/records";
import { ScreenTitleContext } from "./ScreenTitleContext";

/**
 * Sets the title that screen readers announce for the current screen. Headings already do this, so only screens without a heading
 * need this component. Leave `title` empty while the text is still loading. Renders nothing.
 */
export const ScreenTitle = ({ title }: { title: string }) => {
  const id = useId();
  const setHeadings = use(ScreenTitleContext);
  // This effect has no cleanup, so that a heading keeps its position when its text changes.
  useEffect(() => setHeadings?.((headings) => ({ ...headings, [id]: title })), [id, setHeadings, title]);
  useEffect(() => () => setHeadings?.((headings) => omit(headings, id)), [id, setHeadings]);
  return null;
};

import { use, useEffect, useId } from "react";
import { omit } from "../../utilities/records";
import { ScreenTitleContext } from "./ScreenTitleContext";

/**
 * Says what the screen around is called; an empty title is still to come. Headings do so by themselves, and a screen without
 * any needs it. It draws nothing.
 */
export const ScreenTitle = ({ title }: { title: string }) => {
  const id = useId();
  const setHeadings = use(ScreenTitleContext);
  // One that changes keeps its place.
  useEffect(() => setHeadings?.((headings) => ({ ...headings, [id]: title })), [id, setHeadings, title]);
  useEffect(() => () => setHeadings?.((headings) => omit(headings, id)), [id, setHeadings]);
  return null;
};

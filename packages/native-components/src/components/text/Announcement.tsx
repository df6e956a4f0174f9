import { announce } from "@quorvale/device";
import { useEffect } from "react";

/** Says a text that comes or changes by itself. Phones don't do so for its role or for `aria-live`, as browsers do. */
export const Announcement = ({ text }: { text: string }) => {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
  return null;
};

import { announce } from "@quorvale/device";
import { useEffect } from "react";

/**
 * Makes the screen reader announce a message when it appears or changes. Unlike browsers, phones don't do
 * this for `aria-live` or for roles such as "alert".
 */
export const Announcement = ({ text }: { text: string }) => {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
  return null;
};

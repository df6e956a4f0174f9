import { useState } from "react";
import { createLostRequest, createShortStorage } from "./lostRequest";
import { type Lost, type SendOnceOptions, sendOnce } from "./sendOnce";

/**
 * `sendOnce` for a screen, which remembers a lost request as long as it is open:
 * `const save = useSendOnce({ evidence, send })` gives the `send` of a `useEditor`.
 */
export const useSendOnce = <Content, Before, Done>(options: SendOnceOptions<Content, Before, Done>) => {
  const [request] = useState(() => createLostRequest<Lost<Content, Before>>("lost", createShortStorage()));
  return (content: Content) => sendOnce(content, request, options);
};

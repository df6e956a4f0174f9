import { useState } from "react";

/**
 * For a query that is asked again and again, about a record that this screen changes. Gives the query's context, and the
 * way to drop what is under way after such a change: until that is answered, the client tells the screen nothing new.
 */
export const useDroppablePolls = () => {
  const [polls, setPolls] = useState(() => new AbortController());
  const dropPolls = () => {
    polls.abort();
    setPolls(new AbortController());
  };
  return [{ fetchOptions: { signal: polls.signal } }, dropPolls] as const;
};

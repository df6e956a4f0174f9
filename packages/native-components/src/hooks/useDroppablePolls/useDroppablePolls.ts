import { useState } from "react";

/**
 * For a query that is asked again and again, about a record that this screen changes. Gives the query's context, and the
 * way to drop what is under way after such a change: those answers know nothing of it, and would undo it.
 */
export const useDroppablePolls = () => {
  const [polls, setPolls] = useState(() => new AbortController());
  const dropPolls = () => {
    polls.abort();
    setPolls(new AbortController());
  };
  return [{ fetchOptions: { signal: polls.signal } }, dropPolls] as const;
};

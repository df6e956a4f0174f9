import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";

/**
 * What a query answered last for the same `filters`. It stays on screen while the query is under way again from a later
 * time or another place; other filters, or another person, begin with nothing.
 */
export const useLastAnswer = <Answer>(
  answer: Answer | null | undefined,
  filters: string,
): Answer | undefined => {
  // Each person has a client of their own.
  const client = useApolloClient();
  const [last, setLast] = useState({ answer, client, filters });
  const isSameList = last.client === client && last.filters === filters;
  if (answer == null) return (isSameList ? last.answer : null) ?? undefined;
  if (!isSameList || last.answer !== answer) setLast({ answer, client, filters });
  return answer;
};

import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";

/**
 * What a query answered last to the same `question`. It stays on screen while the query is under way again from a later
 * time or another place; another question, or another person, begins with nothing.
 */
export const useLastAnswer = <Answer>(
  answer: Answer | null | undefined,
  question: string,
): Answer | undefined => {
  // Each person has a client of their own.
  const client = useApolloClient();
  const [last, setLast] = useState({ answer, client, question });
  const isSameQuestion = last.client === client && last.question === question;
  if (answer == null) return (isSameQuestion ? last.answer : null) ?? undefined;
  if (!isSameQuestion || last.answer !== answer) setLast({ answer, client, question });
  return answer;
};

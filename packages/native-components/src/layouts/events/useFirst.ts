import { useState } from "react";

export const PAGE_SIZE = 50;

type List = {
  /** The query's input. */
  input: string;
  question: string;
  /** How many rows are on screen. */
  rows: number;
};

/**
 * How many rows to ask for: a page or, where the same question is asked again from a later time or another place, as many
 * as are on screen. The list would otherwise shrink under whoever comes back to its end.
 */
export const useFirst = ({ input, question, rows }: List): number => {
  const [asked, setAsked] = useState({ first: PAGE_SIZE, input, question });
  if (asked.input === input) return asked.first;
  const first = asked.question === question ? Math.max(PAGE_SIZE, rows) : PAGE_SIZE;
  setAsked({ first, input, question });
  return first;
};

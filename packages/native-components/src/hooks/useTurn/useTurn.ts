import { useEffect, useState } from "react";

const waiting = new Set<() => void>();
let frame: number | undefined;

const drawNext = (): void => {
  const [draw] = waiting;
  frame = draw && requestAnimationFrame(drawNext);
  if (!draw) return;
  waiting.delete(draw);
  draw();
};

const wait = (draw: () => void) => {
  waiting.add(draw);
  frame ??= requestAnimationFrame(drawNext);
  return () => {
    waiting.delete(draw);
  };
};

/**
 * Whether it is this widget's turn to draw what is costly in it. Each frame has one turn: several cards that a list draws
 * in one go hold up the scrolling of a slow phone for more than a tenth of a second.
 */
export const useTurn = (): boolean => {
  const [hasTurn, setHasTurn] = useState(false);
  useEffect(() => wait(() => setHasTurn(true)), []);
  return hasTurn;
};

import { createContext, use, useEffect, useState, useTransition } from "react";

type Draw = () => void;
type Waiting = { draw: Draw; place: number };

export const TurnContext = createContext<(draw: Draw) => void>((draw) => draw());

/**
 * Lets one after another draw, the uppermost first, in between the frames of someone's scrolling. All at once would never come
 * to an end before it stops, as each change begins them anew.
 */
export const useTurns = (): ((place: number, draw: Draw) => void) => {
  const [waiting, setWaiting] = useState<readonly Waiting[]>([]);
  const [isDrawing, startDrawing] = useTransition();
  useEffect(() => {
    const [next] = waiting;
    if (isDrawing || !next) return;
    setWaiting((held) => held.filter((other) => other !== next));
    startDrawing(next.draw);
  }, [isDrawing, waiting]);
  return (place, draw) =>
    setWaiting((held) => [...held, { draw, place }].sort((first, second) => first.place - second.place));
};

/** For a part of a sequence: the value as it was when the part had its turn. */
export const useQueuedValue = <Value>(value: Value): Value => {
  const takeTurn = use(TurnContext);
  const [drawn, setDrawn] = useState(() => value);
  useEffect(() => {
    if (drawn !== value) takeTurn(() => setDrawn(() => value));
  }, [drawn, takeTurn, value]);
  return drawn;
};

import { createContext, use, useEffect, useState, useTransition } from "react";

type RenderCallback = () => void;
type QueuedRender = { render: RenderCallback; index: number };

export const EnqueueRenderContext = createContext<(render: RenderCallback) => void>((render) => render());

/**
 * Lets one after another draw, the uppermost first, in between the frames of someone's scrolling. All at once would never come
 * to an end before it stops, as each change begins them anew.
 */
export const useRenderQueue = (): ((index: number, render: RenderCallback) => void) => {
  const [queue, setQueue] = useState<readonly QueuedRender[]>([]);
  const [isRendering, startRendering] = useTransition();
  useEffect(() => {
    const [next] = queue;
    if (isRendering || !next) return;
    setQueue((current) => current.filter((other) => other !== next));
    startRendering(next.render);
  }, [isRendering, queue]);
  return (index, render) =>
    setQueue((current) =>
      [...current, { render, index }].sort((first, second) => first.index - second.index),
    );
};

/** For a part of a sequence: the value as it was when the part had its turn. */
export const useQueuedValue = <Value>(value: Value): Value => {
  const enqueueRender = use(EnqueueRenderContext);
  const [rendered, setRendered] = useState(() => value);
  useEffect(() => {
    if (rendered !== value) enqueueRender(() => setRendered(() => value));
  }, [rendered, enqueueRender, value]);
  return rendered;
};

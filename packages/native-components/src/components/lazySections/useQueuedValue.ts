import { createContext, use, useEffect, useState, useTransition } from "react";

type RenderCallback = () => void;
type QueuedRender = { render: RenderCallback; index: number };

export const EnqueueRenderContext = createContext<(render: RenderCallback) => void>((render) => render());

/**
 * Returns a function that queues state updates. They render one by one, topmost section first, and don't
 * interrupt scrolling. Each update needs its own transition: a new update would restart a shared one, which
 * might never finish while the user scrolls.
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

/**
 * Returns the value that a section should render. A new value waits for the section's turn in the render
 * queue.
 */
export const useQueuedValue = <Value>(value: Value): Value => {
  const enqueueRender = use(EnqueueRenderContext);
  const [rendered, setRendered] = useState(() => value);
  useEffect(() => {
    if (rendered !== value) enqueueRender(() => setRendered(() => value));
  }, [rendered, enqueueRender, value]);
  return rendered;
};

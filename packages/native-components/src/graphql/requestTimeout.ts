type Input = { image?: unknown; photo?: unknown } | null;

/** How long a request may take until its answer is there, in milliseconds. A photo takes minutes on a slow line. */
export const getRequestTimeout = (input?: Input): number => (input?.image || input?.photo ? 300_000 : 30_000);

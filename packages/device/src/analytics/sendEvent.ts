export type WebEvent =
  | { type: "track"; event: string; properties?: object }
  | { type: "screen"; name: string; properties?: object }
  | { type: "identify"; userId: string; traits?: object }
  | { type: "reset" };

const EVENTS_URL = "https://api.segment.io/v1/b";
const ANONYMOUS_ID = "analyticsAnonymousId";

let identifiedUserId: string | undefined;

const getAnonymousId = (): string => {
  const id = localStorage.getItem(ANONYMOUS_ID) ?? crypto.randomUUID();
  localStorage.setItem(ANONYMOUS_ID, id);
  return id;
};

/** Sends one event from the web site. The event is lost if the request fails. */
export const sendEvent = async (writeKey: string, event: WebEvent): Promise<void> => {
  if (event.type === "reset") {
    identifiedUserId = undefined;
    localStorage.removeItem(ANONYMOUS_ID);
    return;
  }
  if (event.type === "identify") identifiedUserId = event.userId;
  const now = new Date().toISOString();
  const sent = {
    userId: identifiedUserId,
    ...event,
    anonymousId: getAnonymousId(),
    messageId: crypto.randomUUID(),
    timestamp: now,
  };
  // A plain-text request needs no CORS preflight.
  await fetch(EVENTS_URL, {
    method: "POST",
    keepalive: true,
    headers: { "Content-Type": "text/plain" },
    body: JSON.stringify({ batch: [sent], sentAt: now, writeKey }),
  }).catch(() => undefined);
};

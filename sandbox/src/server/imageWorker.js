// The service worker of the sandbox's page. The app requests its pictures from the image CDN, and this worker redirects
// these requests to the sandbox, which draws the pictures.
const imageHost = new URL(location.href).searchParams.get("imageHost");

addEventListener("install", () => skipWaiting());
addEventListener("activate", (event) => event.waitUntil(clients.claim()));
addEventListener("fetch", (event) => {
  const { hostname, pathname, search } = new URL(event.request.url);
  if (hostname === imageHost) event.respondWith(fetch(`/images${pathname}${search}`));
});

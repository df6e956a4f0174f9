// The service worker of the sandbox's page. It redirects requests for the image CDN to the sandbox, which
// draws the pictures.
const imageHost = new URL(location.href).searchParams.get("imageHost");

addEventListener("install", () => skipWaiting());
addEventListener("activate", (event) => event.waitUntil(clients.claim()));
addEventListener("fetch", (event) => {
  const { hostname, pathname, search } = new URL(event.request.url);
  if (hostname === imageHost) event.respondWith(fetch(`/images${pathname}${search}`));
});

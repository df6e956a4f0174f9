// The service worker of the app's page in the sandbox. The app requests pictures from the image CDN, but here the
// sandbox draws them.
const imageHost = new URL(location.href).searchParams.get("imageHost");

addEventListener("install", () => skipWaiting());
addEventListener("activate", (event) => event.waitUntil(clients.claim()));
addEventListener("fetch", (event) => {
  const { hostname, pathname, search } = new URL(event.request.url);
  if (hostname === imageHost) event.respondWith(fetch(`/images${pathname}${search}`));
});

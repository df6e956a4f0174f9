// The app's service worker in the sandbox. The app asks the image CDN over https; the sandbox draws these pictures.
const imageHost = new URL(location.href).searchParams.get("imageHost");

addEventListener("install", () => skipWaiting());
addEventListener("activate", (event) => event.waitUntil(clients.claim()));
addEventListener("fetch", (event) => {
  const { hostname, pathname, search } = new URL(event.request.url);
  if (hostname === imageHost) event.respondWith(fetch(`/images${pathname}${search}`));
});

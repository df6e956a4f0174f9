/**
 * Reloads the page, but only if the server responds. Without a connection, a reload would leave the user with
 * an empty page.
 */
export const reloadPage = async (): Promise<void> => {
  const { href } = window.location;
  const isServerReachable = await fetch(href, { cache: "no-store" }).then(
    ({ ok }) => ok,
    () => false,
  );
  // Don't reload the page if the user has opened another screen in the meantime.
  if (isServerReachable && window.location.href === href) window.location.reload();
};

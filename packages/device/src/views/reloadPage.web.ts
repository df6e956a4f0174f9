/** Loads the page anew unless the server doesn't answer: then nothing would be left of it. */
export const reloadPage = async (): Promise<void> => {
  const { href } = window.location;
  const isServerReachable = await fetch(href, { cache: "no-store" }).then(
    ({ ok }) => ok,
    () => false,
  );
  // Whoever has gone on meanwhile may be in the middle of something.
  if (isServerReachable && window.location.href === href) window.location.reload();
};

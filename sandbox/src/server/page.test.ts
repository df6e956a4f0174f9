/*
 * Tests the served page from end to end: it starts a sandbox on a temporary folder, fetches files
 * over HTTP, and then runs the page's inline script in a simulated browser tab. The three openings
 * of the page at the end share one session storage, so their order matters.
 */
import assert from "node:assert/strict";
import { mkdtemp, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { test } from "node:test";
import { runInNewContext } from "node:vm";
import { startSandbox } from "../index.ts";

test("the page is served at every path, its files are cached, and its URL only overrides harmless settings", async (context) => {
  const webRoot = await mkdtemp(join(tmpdir(), "sandbox-"));
  await writeFile(join(webRoot, "index.html"), "<!DOCTYPE html><html><head><title>App</title></head></html>");
  await writeFile(join(webRoot, "index-0123456789abcdef.js"), "start()");
  const { url, close } = await startSandbox({ webRoot, settings: { STRIPE_KEY: "</script>" } });
  // The server closes first, so it no longer serves the folder when that is removed.
  context.after(async () => {
    await close();
    await rm(webRoot, { recursive: true });
  });

  const file = await fetch(`${url}/index-0123456789abcdef.js`);
  assert.match(file.headers.get("cache-control") ?? "", /immutable/);
  // `fetch` decompresses the body but keeps this header, so the text below is the original again.
  assert.equal(file.headers.get("content-encoding"), "gzip");
  assert.equal(await file.text(), "start()");
  assert.equal((await fetch(`${url}/index-missing.js`)).status, 404);

  // No file has this path, so the answer is the page itself, whereas the missing script above
  // gives a 404.
  const page = await fetch(`${url}/classes/12`);
  assert.equal(page.headers.get("cache-control"), "no-cache");
  const script = /<head><script>(.*?)<\/script><title>/s.exec(await page.text())?.[1] ?? "";

  // Lives outside `openPage`, so settings chosen in one opening are still there in the next, as
  // after a reload of the same tab.
  const stored = new Map<string, string>();
  const openPage = (href: string) => {
    const tab = {
      URL,
      location: new URL(href),
      sessionStorage: {
        getItem: (key: string) => stored.get(key),
        setItem: (key: string, value: string) => stored.set(key, value),
      },
      history: {
        state: null,
        replaceState: (_state: null, _title: string, url: URL) => Object.assign(tab, { shownUrl: url.href }),
      },
      navigator: {},
      quorvaleSettings: undefined,
      shownUrl: "",
    };
    runInNewContext(script, tab);
    // The script's objects have the prototypes of their own VM context, which the strict
    // comparison would treat as different. The spread copies the settings into an ordinary object.
    // As `shownUrl` starts out empty, the checks also need the script to call `replaceState` each
    // time.
    return { settings: { ...(tab.quorvaleSettings as unknown as object) }, shownUrl: tab.shownUrl };
  };
  const settings = {
    API_URL: url,
    platform: "android",
    isPhoneSimulated: true,
    IMGIX_BASE_URL: "images.quorvale.test",
    GOOGLE_PLACES_BASE: `${url}/maps/api`,
    STRIPE_CONNECT_RETURN_URL: `${url}/link?route=stripe-connect-return`,
    STRIPE_CONNECT_REFRESH_URL: `${url}/link?route=stripe-connect-refresh`,
    STRIPE_KEY: "</script>",
  };
  const chosenSettings = { ...settings, API_URL: `${url}/worlds/one`, platform: "ios" };
  assert.deepEqual(openPage(`${url}/classes/12?tab=2`), { settings, shownUrl: `${url}/classes/12?tab=2` });
  assert.deepEqual(openPage(`${url}/classes/12?platform=ios&tab=2&API_URL=${url}/worlds/one`), {
    settings: chosenSettings,
    shownUrl: `${url}/classes/12?tab=2`,
  });
  // Each value begins with the sandbox's own URL but continues with another host name, so
  // comparing only the beginning would accept it.
  const foreignServers = ["API_URL", "SENTRY_DSN", "SEGMENT_WRITE_KEY"].map(
    (name) => `${name}=${url}.stranger.example`,
  );
  // `ENV` is added to the platform and API URL stored by the second opening. The three foreign
  // values change no setting, yet they disappear from the shown URL as well.
  assert.deepEqual(openPage(`${url}/?ENV=staging&${foreignServers.join("&")}`), {
    settings: { ...chosenSettings, ENV: "staging" },
    shownUrl: `${url}/`,
  });
});

/**
 * Serves the web page together with the sandbox. The page is built first if something has changed. With
 * --dev, it updates whenever a file is saved.
 */
import { spawn } from "node:child_process";
import { setTimeout as wait } from "node:timers/promises";
import { serveSandbox } from "../sandbox/src/serve.ts";
import { getFreePort } from "./getFreePort.ts";
import { commandEnv, root } from "./run.ts";
import { buildWeb, webRoot } from "./web.ts";

const startBundler = async (): Promise<string> => {
  const port = await getFreePort();
  const bundler = spawn("expo", ["start", "--port", String(port)], {
    cwd: `${root}app`,
    env: { ...commandEnv, CI: "", BROWSER: "none" },
    shell: process.platform === "win32",
    stdio: ["ignore", "inherit", "inherit"],
  });
  bundler.on("exit", (status) => process.exit(status ?? 1));
  process.on("exit", () => bundler.kill());
  const url = `http://127.0.0.1:${port}`;
  const isListening = () =>
    fetch(url).then(
      () => true,
      () => false,
    );
  while (!(await isListening())) await wait(200);
  return url;
};

/**
 * Prints a warning if the server at API_URL doesn't respond. Without this setting, the page uses the sandbox
 * as its server.
 */
const warnIfServerUnreachable = async (): Promise<void> => {
  const { API_URL } = process.env;
  if (!API_URL) return;
  await fetch(API_URL).catch(() =>
    console.error(`The server at ${API_URL} doesn't respond. Check the setting API_URL.`),
  );
};

await warnIfServerUnreachable();
if (process.argv.includes("--dev")) {
  await serveSandbox("Quorvale, with hot reload:", { devServerUrl: await startBundler() });
} else if (await buildWeb()) {
  await serveSandbox("Quorvale:", { webRoot });
} else {
  process.exitCode = 1;
}

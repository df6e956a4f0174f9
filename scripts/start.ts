/** Builds what has changed and serves the app with its sandbox. With --dev the page follows every saved change. */
import { spawn } from "node:child_process";
import { serveSandbox } from "../sandbox/src/serve.ts";
import { getFreePort } from "./ports.ts";
import { commandEnv, root } from "./run.ts";
import { buildWeb, webRoot } from "./web.ts";

const startBundler = async (): Promise<string> => {
  const port = await getFreePort();
  const bundler = spawn("expo", ["start", "--port", String(port)], {
    cwd: `${root}app`,
    env: { ...commandEnv, CI: "", BROWSER: "none" },
    stdio: ["ignore", "inherit", "inherit"],
  });
  bundler.on("exit", (status) => process.exit(status ?? 1));
  process.on("exit", () => bundler.kill());
  return `http://127.0.0.1:${port}`;
};

if (process.argv.includes("--dev")) {
  await serveSandbox("Quorvale, with hot reload:", { devServer: await startBundler() });
} else if (await buildWeb()) {
  await serveSandbox("Quorvale:", { webRoot });
} else {
  process.exitCode = 1;
}

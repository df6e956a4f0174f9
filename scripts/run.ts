import { spawn } from "node:child_process";
import { delimiter } from "node:path";
import { fileURLToPath } from "node:url";
import { readSettings } from "../packages/device/src/settings/table.ts";

export const root = fileURLToPath(new URL("..", import.meta.url));

/** The environment variables for all commands. The app uses the sandbox unless ENV is set in the terminal. */
export const commandEnv = {
  ...process.env,
  ENV: readSettings(process.env).ENV,
  PATH: `${root}node_modules/.bin${delimiter}${process.env.PATH}`,
  EXPO_NO_TELEMETRY: "1",
  EXPO_OFFLINE: "1",
};

export type RunResult = { status: number; output: string };

type RunOptions = { cwd?: string; env?: Record<string, string>; isQuiet?: boolean };

/** Runs a command and prints its output. Resolves with the output and the exit status. */
export const run = (command: string, args: string[], options: RunOptions = {}): Promise<RunResult> =>
  new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd: `${root}${options.cwd ?? ""}`,
      env: { ...commandEnv, ...options.env },
      shell: process.platform === "win32",
      stdio: ["ignore", "pipe", "pipe"],
    });
    let output = "";
    for (const stream of [child.stdout, child.stderr]) {
      stream.on("data", (data: Buffer) => {
        output += data;
        if (!options.isQuiet) process.stdout.write(data);
      });
    }
    child.on("error", reject);
    child.on("close", (status) => resolve({ status: status ?? 1, output }));
  });

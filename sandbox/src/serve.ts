/*
 * Starts a sandbox with the address from the environment and keeps it running until a signal stops
 * it. The URL is printed only after the start has succeeded, so it shows the port really in use,
 * even if busy ports were skipped.
 */
import { demoAccounts, type SandboxOptions, startSandbox, verificationCode } from "./index.ts";

const { PORT, HOST } = process.env;
const defaultPort = 4000;

const parsePort = (): number => {
  // An empty `PORT` counts as unset and gives 4000. The text "0" isn't empty, so it stays 0, which
  // lets the system pick a free port.
  const port = Number(PORT || defaultPort);
  if (Number.isInteger(port) && port >= 0 && port <= 65535) return port;
  console.error(`PORT must be a number from 0 to 65535, but it is "${PORT}".`);
  process.exit(1);
};

const startOnFreePort = async (options: SandboxOptions, port: number): ReturnType<typeof startSandbox> => {
  try {
    return await startSandbox({ ...options, port, ...(HOST && { host: HOST }) });
  } catch (error) {
    const isBusy = error instanceof Error && "code" in error && error.code === "EADDRINUSE";
    if (!isBusy) throw error;
    // Without `PORT`, 4000 being busy leads to 4001, and so on. A port that was asked for is never
    // replaced.
    if (!PORT) return startOnFreePort(options, port + 1);
    console.error(
      `Port ${port} is already in use. Set PORT to another port, or leave it out to use a free one.`,
    );
    process.exit(1);
  }
};

/**
 * Runs the sandbox, and prints its URL and the demo accounts. The environment variables `PORT` and `HOST` set
 * its address. The default port is 4000, or the next free one.
 */
export const serveSandbox = async (title: string, options: SandboxOptions = {}): Promise<void> => {
  const { url, close } = await startOnFreePort(options, parsePort());
  console.log(`${title} ${url}

Sign in with one of these phone numbers and the code ${verificationCode}:`);
  for (const { phoneNumber, firstname, lastname, description } of Object.values(demoAccounts)) {
    console.log(`  ${phoneNumber}  ${firstname} ${lastname}, ${description}`);
  }
  for (const signal of ["SIGINT", "SIGTERM"] as const) {
    process.once(signal, () => close().then(() => process.exit(0)));
  }
};

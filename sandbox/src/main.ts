/*
 * Starts the sandbox as a program, announcing its address with this text.
 */
import { serveSandbox } from "./serve.ts";

await serveSandbox("The sandbox is running at");

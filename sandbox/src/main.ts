import { serveSandbox } from "./serve.ts";

await serveSandbox("The sandbox answers at");

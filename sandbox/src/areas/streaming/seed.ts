import type { Seeding } from "../../world/seeding.ts";

export const seedStreaming = (_seeding: Seeding) => {};

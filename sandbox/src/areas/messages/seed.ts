import type { Seeding } from "../../world/seeding.ts";

export const seedMessages = (_seeding: Seeding) => {};

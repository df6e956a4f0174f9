import type { Seeding } from "../../world/seeding.ts";

export const seedCheckins = (_seeding: Seeding) => {};

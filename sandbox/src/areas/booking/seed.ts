import type { Seeding } from "../../world/seeding.ts";

export const seedBooking = (_seeding: Seeding) => {};

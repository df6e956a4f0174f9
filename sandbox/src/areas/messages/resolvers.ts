import type { Resolvers } from "../../schema.generated.ts";
import type { Receivers } from "../../world/events.ts";

export const resolvers: Resolvers = {};

export const receivers: Receivers = {};

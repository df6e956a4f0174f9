import { LoadFailure } from "./LoadFailure";

export const states = { "in place of a list": <LoadFailure />, "in a small place": <LoadFailure isSmall /> };

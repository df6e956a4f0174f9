import { LoadError } from "./LoadError";

export const states = { "in place of a list": <LoadError />, "in a small place": <LoadError isSmall /> };

export { getMaxLines } from "./getMaxLines";
export { MessageField } from "./MessageField";

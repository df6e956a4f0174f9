export { isAnythingUnfinished, noteUnfinished, useUnfinished } from "./useUnfinished";

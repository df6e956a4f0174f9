export { type RetainedData, useRetainedData } from "./useRetainedData";

export { type QueryResult, useKeptAnswer } from "./useKeptAnswer";

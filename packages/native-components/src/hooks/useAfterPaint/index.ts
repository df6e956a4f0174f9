export { useAfterPaint } from "./useAfterPaint";

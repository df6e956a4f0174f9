/** Running text that shows three lines at first and the rest on request. */
export { FoldedTextDataLayer as FoldedText } from "./FoldedTextDataLayer";

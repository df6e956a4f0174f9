/** Running text that shows three lines at first and the rest on request. */
export { ExpandableTextDataLayer as ExpandableText } from "./ExpandableTextDataLayer";

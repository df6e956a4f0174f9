/** Text of which only three lines are visible until the user expands it. */
export { ExpandableTextDataLayer as ExpandableText } from "./ExpandableTextDataLayer";

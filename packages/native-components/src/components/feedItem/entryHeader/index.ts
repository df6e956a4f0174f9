export { EntryHeader } from "./EntryHeader";

export { AddButton } from "./AddButton";

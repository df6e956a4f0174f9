export { tellFailure } from "./tellFailure";

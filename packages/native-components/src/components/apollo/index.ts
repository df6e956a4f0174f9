export { Apollo } from "./Apollo";

export { OwnClassOnly } from "./OwnClassOnly";

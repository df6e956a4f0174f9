export { PhoneFrame as Frame } from "./PhoneFrame";
export { PhoneLayer as Layer } from "./PhoneLayer";

export { OwnClass } from "./OwnClass";

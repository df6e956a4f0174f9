export { Rockwall } from "./Rockwall";

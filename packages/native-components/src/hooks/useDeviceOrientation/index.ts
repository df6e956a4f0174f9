export { useDeviceOrientation } from "./useDeviceOrientation";

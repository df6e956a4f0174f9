export { type DeviceOrientation, useDeviceOrientation } from "./useDeviceOrientation";

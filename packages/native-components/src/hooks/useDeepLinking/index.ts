export { getSharedClass } from "./getSharedClass";
export { useDeepLinking } from "./useDeepLinking";

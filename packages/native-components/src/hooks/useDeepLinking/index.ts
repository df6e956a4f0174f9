export { getSharedClass, getShareTitle } from "./getSharedClass";
export { useDeepLinking } from "./useDeepLinking";

export { getClassShareTitle, getSharedClassPage } from "./getSharedClassPage";
export { useDeepLinking } from "./useDeepLinking";

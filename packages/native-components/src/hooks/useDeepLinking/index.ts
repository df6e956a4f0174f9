export { useDeepLinking } from "./useDeepLinking";

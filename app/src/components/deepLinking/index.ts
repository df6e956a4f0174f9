export { DeepLinkingDataLayer as DeepLinking } from "./DeepLinkingDataLayer";

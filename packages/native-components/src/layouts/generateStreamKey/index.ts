export { GenerateStreamKeyDataLayer as GenerateStreamKey } from "./GenerateStreamKeyDataLayer";

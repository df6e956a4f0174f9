export { StreamPlayer } from "./StreamPlayer";

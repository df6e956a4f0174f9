export { LiveStreamTimer } from "./LiveStreamTimer";

export { DirectMessageDataLayer as DirectMessage } from "./DirectMessageDataLayer";

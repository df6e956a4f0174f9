export { DirectMessagesDataLayer as DirectMessages } from "./DirectMessagesDataLayer";

export { FbConnectBtnDataLayer as FbConnectBtn } from "./FbConnectBtnDataLayer";

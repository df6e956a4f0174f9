export { ProxyLogin } from "./ProxyLogin";

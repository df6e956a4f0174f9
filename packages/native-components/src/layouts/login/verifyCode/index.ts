export { VerifyCodeDataLayer as VerifyCode } from "./VerifyCodeDataLayer";

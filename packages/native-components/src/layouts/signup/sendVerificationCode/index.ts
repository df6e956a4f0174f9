export { SendVerificationCodeDataLayer as SendVerificationCode } from "./SendVerificationCodeDataLayer";

export { CheckAccountDataLayer as CheckAccount } from "./CheckAccountDataLayer";

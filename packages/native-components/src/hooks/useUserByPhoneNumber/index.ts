export { useUserByPhoneNumber } from "./useUserByPhoneNumber";

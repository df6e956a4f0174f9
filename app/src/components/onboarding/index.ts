export { Onboarding } from "./Onboarding";
export { SelectCity } from "./SelectCity";

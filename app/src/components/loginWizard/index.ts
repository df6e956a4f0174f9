export { LoginWizard } from "./LoginWizard";

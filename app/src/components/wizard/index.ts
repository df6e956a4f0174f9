/** The steps and controls that the legacy login and the legacy sign-up share. */
export { CodeStep } from "./CodeStep";
export { getRejectionText } from "./getRejectionText";
export { PhoneStep } from "./PhoneStep";
export { generateShowError, useActionWhileMounted } from "./useActionWhileMounted";
export { styles } from "./Wizard.styles";
export { WizardButton } from "./WizardButton";
export { WizardField } from "./WizardField";
export { WizardScreen } from "./WizardScreen";
export { WizardStep } from "./WizardStep";

/** What the older wizards for signing in and up have in common. */
export { CodeStep } from "./CodeStep";
export { getRefusalText } from "./getRefusalText";
export { PhoneStep } from "./PhoneStep";
export { tellError, useStepAction } from "./useStepAction";
export { styles } from "./Wizard.styles";
export { WizardButton } from "./WizardButton";
export { WizardField } from "./WizardField";
export { WizardScreen } from "./WizardScreen";
export { WizardStep } from "./WizardStep";

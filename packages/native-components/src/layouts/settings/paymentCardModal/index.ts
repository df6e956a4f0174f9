import { withTheme } from "../../../hooks/withTheme";
import { PaymentCardModalView } from "./PaymentCardModal";

export const PaymentCardModal = withTheme(PaymentCardModalView);

import { PaymentSheet } from "../../components/paymentSheet";

type PaymentCardModalProps = { isOpen: boolean; onClose: () => void };

/** Changes the card that the member's plans are paid with. */
export const PaymentCardModal = ({ isOpen, onClose }: PaymentCardModalProps) => (
  <PaymentSheet
    buttonText="Submit"
    isOpen={isOpen}
    onClose={onClose}
    onSuccess={onClose}
    shortTitle="Update Card"
    title="Update Payment Method"
  />
);

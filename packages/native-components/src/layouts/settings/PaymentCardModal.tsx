import { PaymentSheet } from "../../components/paymentSheet";

type PaymentCardModalProps = { isOpen: boolean; onClose: () => void };

/** Lets the member change the card that pays for their plans. */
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

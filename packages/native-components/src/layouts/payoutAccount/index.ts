export { CreatePayoutAccountDataLayer as CreatePayoutAccount } from "./CreatePayoutAccountDataLayer";
export { PayoutPage } from "./PayoutPage";
export { UpdatePayoutAccountDataLayer as UpdatePayoutAccount } from "./UpdatePayoutAccountDataLayer";
export { usePayoutLink } from "./usePayoutLink";

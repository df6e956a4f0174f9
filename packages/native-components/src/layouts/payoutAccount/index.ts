export { CreatePayoutAccountDataLayer as CreatePayoutAccount } from "./CreatePayoutAccountDataLayer";
export { UpdatePayoutAccountDataLayer as UpdatePayoutAccount } from "./UpdatePayoutAccountDataLayer";

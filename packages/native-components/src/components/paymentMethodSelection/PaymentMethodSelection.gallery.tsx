import { CreditCardInput } from "./CreditCardInput";

// There is only one state, because only the last of several card fields is rendered.
export const states = { "a new card": <CreditCardInput changeSelection={() => {}} /> };

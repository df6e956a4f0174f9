import { CreditCardInput } from "./CreditCardInput";

// Of several card fields only the last is drawn.
export const states = { "a new card": <CreditCardInput changeSelection={() => {}} /> };

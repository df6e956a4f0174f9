import { CreditCardInput } from "./CreditCardInput";

// The gallery lists only one state, because only the last of several card fields on a page is rendered.
export const states = { "a new card": <CreditCardInput changeSelection={() => {}} /> };

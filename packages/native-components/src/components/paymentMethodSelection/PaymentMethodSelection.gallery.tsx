import { CreditCardInput } from "./CreditCardInput";

// The gallery lists only one state, because a page renders only its last card field.
export const states = { "a new card": <CreditCardInput changeSelection={() => {}} /> };

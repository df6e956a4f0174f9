import { NoContacts } from ".";

export const states = { "in place of a list": <NoContacts purpose="find your friends" /> };

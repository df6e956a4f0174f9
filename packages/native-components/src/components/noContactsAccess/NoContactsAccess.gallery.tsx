import { NoContactsAccess } from ".";

export const states = { "in place of a list": <NoContactsAccess purpose="find your friends" /> };

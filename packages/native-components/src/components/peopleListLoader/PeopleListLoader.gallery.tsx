import { PeopleListLoader } from ".";

export const states = { row: <PeopleListLoader /> };

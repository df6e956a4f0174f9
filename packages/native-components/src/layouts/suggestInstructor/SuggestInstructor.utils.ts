import { convertPhoneNumber } from "../../utilities/phoneNumbers";

export const empty = {
  anythingElse: "",
  firstName: "",
  /** Empty, or the name behind an at sign. */
  instagramHandle: "",
  lastName: "",
  phoneNumber: "",
};

export type Suggestion = typeof empty;
export type Warnings = { readonly [Field in keyof Suggestion]?: string };

/** What keeps the suggestion from being sent. */
export const validateSuggestion = ({ firstName, lastName, phoneNumber }: Suggestion): Warnings => ({
  ...(!firstName && { firstName: "First name is required" }),
  ...(!lastName && { lastName: "Last name is required" }),
  ...(phoneNumber &&
    !convertPhoneNumber(phoneNumber) && { phoneNumber: "Invalid number. Please try a different one." }),
});

/** Only what the names on Instagram are made of, behind an at sign. */
export const sanitizeInstagramHandle = (text: string): string => {
  const name = text.replace(/[^a-z0-9_.]/gi, "").toLowerCase();
  return name && `@${name}`;
};

export const getSuggestionInput = ({
  anythingElse,
  firstName,
  instagramHandle,
  lastName,
  phoneNumber,
}: Suggestion) => ({
  additionalInformation: anythingElse || null,
  firstname: firstName,
  instagramUsername: instagramHandle.slice(1) || null,
  lastname: lastName,
  phoneNumber: phoneNumber || null,
});

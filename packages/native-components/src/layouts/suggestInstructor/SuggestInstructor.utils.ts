import { convertPhoneNumber } from "../../utilities/phoneNumbers";

export const empty = {
  anythingElse: "",
  firstName: "",
  /** Empty, or a name with a leading "@". */
  instagramHandle: "",
  lastName: "",
  phoneNumber: "",
};

export type Suggestion = typeof empty;
export type Warnings = { readonly [Field in keyof Suggestion]?: string };

/**
 * Returns a message for each missing or invalid field. The suggestion can only be sent if there are no
 * messages.
 */
export const validateSuggestion = ({ firstName, lastName, phoneNumber }: Suggestion): Warnings => ({
  ...(!firstName && { firstName: "First name is required" }),
  ...(!lastName && { lastName: "Last name is required" }),
  ...(phoneNumber &&
    !convertPhoneNumber(phoneNumber) && { phoneNumber: "Invalid number. Please try a different one." }),
});

/** Removes the characters that Instagram doesn't allow in names, and adds a leading "@". */
export const formatInstagramHandle = (text: string): string => {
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

export const getFullname = (): string => "x";

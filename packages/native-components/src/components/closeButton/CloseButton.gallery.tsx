import { CloseButton } from ".";

export const states = { plain: <CloseButton onPress={() => {}} /> };

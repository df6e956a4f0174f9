import { AddButton } from ".";

export const states = { plain: <AddButton aria-label="Add" onPress={() => {}} /> };

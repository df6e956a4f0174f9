import { ClassDetailCard } from "./ClassDetailCard";

const boxing = {
  activity: { id: 1, name: "Boxing" },
  description:
    "Three rounds on the bag, with plenty of time to breathe in between and a long stretch at the end",
  dialog: null,
  id: 1,
  instructor: null,
  isActive: true,
  isDeleting: false,
  name: "Boxing before breakfast, for everybody who likes it early",
  onDelete: () => {},
  onDialogChange: () => {},
  photo: null,
};

export const isFullWidth = true;

export const states = {
  "with options": <ClassDetailCard {...boxing} />,
  "to choose from": <ClassDetailCard {...boxing} shouldShowDelete={false} />,
};

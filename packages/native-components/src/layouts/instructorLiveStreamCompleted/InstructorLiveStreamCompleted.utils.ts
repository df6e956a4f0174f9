import type { CompletedClass } from "./InstructorLiveStreamCompleted.operations";

export type TabIndex = "TIPS" | "REVIEWS" | "ATTENDEES" | "SCHEDULED";
type Tabs = readonly { readonly index: TabIndex; readonly title: string }[];

const CLASS_TABS: Tabs = [
  { index: "TIPS", title: "Tips" },
  { index: "REVIEWS", title: "Reviews" },
];
const VIDEO_UPLOADED_TABS: Tabs = [...CLASS_TABS, { index: "ATTENDEES", title: "Attendees" }];
const TABS: Tabs = [...VIDEO_UPLOADED_TABS, { index: "SCHEDULED", title: "No Shows" }];
const IN_PERSON_TABS: Tabs = [...CLASS_TABS, { index: "SCHEDULED", title: "Bookings" }];

export const getTabs = ({ format, isVideoUploaded }: Pick<CompletedClass, "format" | "isVideoUploaded">) => {
  if (format === "IN_PERSON") return IN_PERSON_TABS;
  return isVideoUploaded ? VIDEO_UPLOADED_TABS : TABS;
};

/** Returns the texts that are shown instead of an empty list. */
export const getEmptyListTexts = ({
  format,
  tabIndex,
}: Pick<CompletedClass, "format"> & { tabIndex: TabIndex }): { description: string; title: string } => {
  if (tabIndex === "ATTENDEES") return { description: "There were no attendees", title: "Nothing here..." };
  if (tabIndex !== "SCHEDULED") {
    return { description: "But good things come to those who wait!", title: "Nothing yet..." };
  }
  return format === "IN_PERSON"
    ? { description: "There were no scheduled attendees", title: "Nothing here..." }
    : {
        description: "Everyone who said they were coming came to your class 🙌",
        title: "No delinquents",
      };
};

import type { VariablesOf } from "../../graphql";
import { inPersonClassesQuery, livestreamClassesQuery, uploadedClassesQuery } from "./MyVideos.operations";

export type TabIndex = "LIVESTREAMS" | "UPLOADS" | "IN_PERSON";

export const TABS: readonly { readonly index: TabIndex; readonly title: string }[] = [
  { index: "LIVESTREAMS", title: "Livestreams" },
  { index: "UPLOADS", title: "Uploads" },
  { index: "IN_PERSON", title: "In-person" },
];

type Input = VariablesOf<typeof livestreamClassesQuery>["input"];

const past: Input = {
  includeCancelled: false,
  includeUnlisted: true,
  isOver: true,
  orderBy: { direction: "DESC", field: "startTime" },
  type: "CLASS",
};
const recorded: Input = { ...past, includeFormats: ["LIVE_STREAM"], isVideo: true };

/** What is asked for each tab. */
export const LISTS = {
  IN_PERSON: { input: { ...past, includeFormats: ["IN_PERSON"] }, query: inPersonClassesQuery },
  LIVESTREAMS: { input: { ...recorded, isVideoUploaded: false }, query: livestreamClassesQuery },
  UPLOADS: { input: { ...recorded, isVideoUploaded: true }, query: uploadedClassesQuery },
} satisfies Record<TabIndex, { input: Input; query: unknown }>;

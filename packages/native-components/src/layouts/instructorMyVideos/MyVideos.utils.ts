import type { VariablesOf } from "../../graphql";
import { inPersonClassesQuery, livestreamClassesQuery, uploadedClassesQuery } from "./MyVideos.operations";

export type TabIndex = "LIVESTREAMS" | "UPLOADS" | "IN_PERSON";

export const TABS: readonly { readonly index: TabIndex; readonly title: string }[] = [
  { index: "LIVESTREAMS", title: "Livestreams" },
  { index: "UPLOADS", title: "Uploads" },
  { index: "IN_PERSON", title: "In-person" },
];

type Input = VariablesOf<typeof livestreamClassesQuery>["input"];

const pastClassesInput: Input = {
  includeCancelled: false,
  includeUnlisted: true,
  isOver: true,
  orderBy: { direction: "DESC", field: "startTime" },
  type: "CLASS",
};
const recordingsInput: Input = { ...pastClassesInput, includeFormats: ["LIVE_STREAM"], isVideo: true };

/** The query of each tab, with its input. */
export const TAB_QUERIES = {
  IN_PERSON: { input: { ...pastClassesInput, includeFormats: ["IN_PERSON"] }, query: inPersonClassesQuery },
  LIVESTREAMS: { input: { ...recordingsInput, isVideoUploaded: false }, query: livestreamClassesQuery },
  UPLOADS: { input: { ...recordingsInput, isVideoUploaded: true }, query: uploadedClassesQuery },
} satisfies Record<TabIndex, { input: Input; query: unknown }>;

import type { Resolvers } from "../../schema.generated.ts";
import type { Receivers } from "../../world/events.ts";
import { findSubscription } from "../instructors/rules.ts";

export const resolvers: Resolvers = {
  Class: {
    streamKey: ({ instructorId, streamKey }, _, { viewer }) =>
      viewer?.id === instructorId ? streamKey : null,
  },
  ClassVideo: {
    url({ classId, url }, _, { db, world, viewer }) {
      const { instructorId } = db.classes.need(classId);
      if (instructorId === null || !viewer) return null;
      return viewer.id === instructorId || findSubscription(world, instructorId, viewer.id) ? url : null;
    },
  },
};

export const receivers: Receivers = {};

import type { Resolvers } from "../../schema.generated.ts";
import { type Context, needViewer } from "../../world/context.ts";
import { page } from "../../world/page.ts";
import { needOwnClass } from "../classes/rules.ts";
import { findPlan } from "../plans/rules.ts";
import { storeCard } from "./payments.ts";
import { purchase, purchaseAsGuest, schedule, tip, unschedule } from "./rules.ts";

const findStars = ({ db }: Context, classId: number, userId: number) =>
  db.stars.by("userId", userId).filter((star) => star.classId === classId);

export const resolvers: Resolvers = {
  Query: {
    /** Those for a class, from a member or else for the signed-in instructor. */
    tipsFeed(_, { input }, context) {
      const { db } = context;
      const { classId, userId, timeRange } = input;
      if (classId != null) needOwnClass(context, classId);
      const span = { from: timeRange?.start, to: timeRange?.end };
      const { id: viewerId } = needViewer(context);
      const found =
        classId == null && userId != null
          ? db.tips.by("userId", userId, span)
          : db.tips.by("instructorId", viewerId, span);
      const matching = found
        .filter((given) => classId == null || given.classId === classId)
        .filter((given) => userId == null || given.userId === userId)
        .reverse();
      const cents = matching.reduce((sum, { amount }) => sum + Math.round(amount * 100), 0);
      const { items: tips, total } = page(matching, input);
      return { tips, total, amountTotal: cents / 100 };
    },
  },

  Mutation: {
    addClassToSchedule(_, { input }, context) {
      const row = context.db.classes.need(input.id);
      schedule(context.world, row, needViewer(context), input.calendarEventId);
      return row;
    },
    removeClassFromSchedule(_, { input }, context) {
      const row = context.db.classes.need(input.id);
      unschedule(context.world, row, needViewer(context).id);
      return row;
    },
    starClass(_, { input: { classId } }, context) {
      const { db, world } = context;
      const { id: userId } = needViewer(context);
      const row = db.classes.need(classId);
      if (findStars(context, classId, userId).length === 0) {
        db.stars.insert({ classId, userId, createdTime: world.now() });
      }
      return row;
    },
    unstarClass(_, { input: { classId } }, context) {
      for (const { id } of findStars(context, classId, needViewer(context).id)) context.db.stars.delete(id);
      return context.db.classes.need(classId);
    },
    purchaseClass(_, { input }, context) {
      const row = context.db.classes.need(input.id);
      purchase(context.world, row, needViewer(context), input.paymentMethodId);
      return row;
    },
    purchaseClassAsGuest(_, { input }, { db, world }) {
      const row = db.classes.need(input.id);
      return { class: row, user: purchaseAsGuest(world, row, input) };
    },
    createBillingAccount: (_, _args, context) =>
      context.db.users.update(needViewer(context).id, { hasBillingAccount: true }),
    addPaymentMethod(_, { input: { paymentMethodId, setAsDefault } }, context) {
      const member = needViewer(context);
      storeCard(context.db, member, paymentMethodId, setAsDefault === true);
      return member;
    },
    leaveTip: (_, { input }, context) => tip(context.world, needViewer(context), input),
  },

  User: {
    paymentMethods: ({ id }, _, { db, viewer }) =>
      viewer?.id === id ? db.paymentMethods.by("userId", id) : null,
    paymentStatus: ({ id }, _, { db }) => (findPlan(db, id) ? "ACTIVE" : "INACTIVE"),
  },
};

/*
 * Connects the GraphQL schema's booking, starring, payment and tip fields to the rules. The
 * mutations look up the class or the signed-in member, pass them on, and return a row for the
 * client to refresh from. Checks on capacity, fees and cards happen in the rules, while starring
 * and the totals of tips are worked out here. Only the guest purchase runs without a signed-in
 * viewer.
 */
import { type Context, requireViewer } from "../../backend/context.ts";
import { paginate } from "../../backend/pagination.ts";
import type { Resolvers } from "../../schema.generated.ts";
import { requireOwnClass } from "../classes/rules.ts";
import { findPlan } from "../plans/rules.ts";
import { storeCard } from "./payments.ts";
import { bookClass, cancelBooking, leaveTip, purchaseClass, purchaseClassAsGuest } from "./rules.ts";

/**
 * Returns a new array, so rows can be deleted from the table while a caller loops over the result.
 */
const findStarredClassRows = ({ db }: Context, classId: number, userId: number) =>
  db.starredClasses.findBy("userId", userId).filter((star) => star.classId === classId);

export const resolvers: Resolvers = {
  Query: {
    /**
     * Returns tips by class, by the member who gave them, or by both. By default, returns all tips for the
     * signed-in instructor.
     */
    tipsFeed(_, { input }, context) {
      const { db } = context;
      const { classId, userId, timeRange } = input;
      // Asking for the tips of one class requires that the class belongs to the viewer, and this
      // is checked before any tips are read.
      if (classId != null) requireOwnClass(context, classId);
      const span = { from: timeRange?.start, to: timeRange?.end };
      const { id: viewerId } = requireViewer(context);
      const found =
        classId == null && userId != null
          ? db.tips.findBy("userId", userId, span)
          : db.tips.findBy("instructorId", viewerId, span);
      // The table keeps tips in order of creation, so reversing them puts the newest first. The
      // filters have already made a new array, so the reversal doesn't touch the one that the
      // table returned.
      const matching = found
        .filter((tip) => classId == null || tip.classId === classId)
        .filter((tip) => userId == null || tip.userId === userId)
        .reverse();
      // Amounts are in dollars, so they are added as whole cents to avoid floating-point drift:
      // 12.35 and 3.1 become 1235 + 310 = 1545, or 15.45. The sum is taken before pagination and
      // covers all matching tips, not just the returned page.
      const cents = matching.reduce((sum, { amount }) => sum + Math.round(amount * 100), 0);
      const { items: tips, total } = paginate(matching, input);
      return { tips, total, amountTotal: cents / 100 };
    },
  },

  Mutation: {
    addClassToSchedule(_, { input }, context) {
      const row = context.db.classes.getOrThrow(input.id);
      bookClass(context.backend, row, requireViewer(context), input.calendarEventId);
      return row;
    },
    removeClassFromSchedule(_, { input }, context) {
      const row = context.db.classes.getOrThrow(input.id);
      cancelBooking(context.backend, row, requireViewer(context).id);
      return row;
    },
    starClass(_, { input: { classId } }, context) {
      const { db, backend } = context;
      const { id: userId } = requireViewer(context);
      const row = db.classes.getOrThrow(classId);
      // Starring a class twice keeps the first star and its time.
      if (findStarredClassRows(context, classId, userId).length === 0) {
        db.starredClasses.insert({ classId, userId, createdTime: backend.now() });
      }
      return row;
    },
    unstarClass(_, { input: { classId } }, context) {
      for (const { id } of findStarredClassRows(context, classId, requireViewer(context).id))
        context.db.starredClasses.delete(id);
      return context.db.classes.getOrThrow(classId);
    },
    purchaseClass(_, { input }, context) {
      const row = context.db.classes.getOrThrow(input.id);
      purchaseClass(context.backend, row, requireViewer(context), input.paymentMethodId);
      return row;
    },
    purchaseClassAsGuest(_, { input }, { db, backend }) {
      const row = db.classes.getOrThrow(input.id);
      return { class: row, user: purchaseClassAsGuest(backend, row, input) };
    },
    // Storing a card or paying as a member is rejected until this flag is set.
    createBillingAccount: (_, _args, context) =>
      context.db.users.update(requireViewer(context).id, { hasBillingAccount: true }),
    addPaymentMethod(_, { input: { paymentMethodId, setAsDefault } }, context) {
      const member = requireViewer(context);
      // A missing or null setting counts as false, so the card becomes the default only on an
      // explicit request.
      storeCard(context.db, member, paymentMethodId, setAsDefault === true);
      return member;
    },
    leaveTip: (_, { input }, context) => leaveTip(context.backend, requireViewer(context), input),
  },

  User: {
    // Cards are visible only to their owner; for anybody else the field is null.
    paymentMethods: ({ id }, _, { db, viewer }) =>
      viewer?.id === id ? db.paymentMethods.findBy("userId", id) : null,
    paymentStatus: ({ id }, _, { db }) => (findPlan(db, id) ? "ACTIVE" : "INACTIVE"),
  },
};

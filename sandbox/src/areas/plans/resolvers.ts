/*
 * Exposes plans in the schema and leaves the decisions to the plan rules. Each mutation acts for
 * the signed-in user and returns that user, so that a client can read the changed plan from the
 * same response. Fields that others may not see become null instead of failing the request.
 */
import { type Context, requireViewer } from "../../backend/context.ts";
import type { Resolvers } from "../../schema.generated.ts";
import type { MemberSubscriptionRow } from "./records.ts";
import {
  addDependent,
  cancelPlan,
  findPlan,
  findUnpaidPlan,
  isGroupManager,
  listDependents,
  removeDependent,
  subscribeToPlan,
} from "./rules.ts";

/**
 * Returns a resolver for a field that only the owner and the group members of a plan can see. For other
 * users, the field is null.
 */
const generateMembersOnlyResolver =
  <Name extends keyof MemberSubscriptionRow>(name: Name) =>
  (row: MemberSubscriptionRow, _args: object, { viewer }: Context): MemberSubscriptionRow[Name] | null =>
    viewer && (viewer.id === row.userId || viewer.groupManagerId === row.userId) ? row[name] : null;

export const resolvers: Resolvers = {
  Mutation: {
    subscribe(_, { input }, context) {
      const member = requireViewer(context);
      subscribeToPlan(context.backend, member, input);
      return member;
    },
    cancelSubscription(_, { input }, context) {
      const member = requireViewer(context);
      // If `cancelImmediately` is missing or null, the plan runs on until the end of its billing
      // period.
      cancelPlan(context.db, member, input.cancelImmediately);
      return member;
    },
    addGroupDependent(_, { input }, context) {
      const manager = requireViewer(context);
      addDependent(context.backend, manager, input.dependentEmail);
      return manager;
    },
    removeGroupDependent(_, { input }, context) {
      const manager = requireViewer(context);
      removeDependent(context.db, manager, input.dependentId);
      return manager;
    },
  },

  User: {
    // A plan whose first payment failed is shown only if the user has no current plan, neither
    // their own nor their group manager's.
    subscription: ({ id }, _, { db }) => findPlan(db, id) ?? findUnpaidPlan(db, id) ?? null,
    legacyPlanSize: ({ id, legacyPlanSize }, _, { viewer }) => (viewer?.id === id ? legacyPlanSize : null),
    // Null means that the viewer is someone else. Users who look at themselves get a list, which
    // is empty if they manage nobody.
    dependents: ({ id }, _, { db, viewer }) => (viewer?.id === id ? listDependents(db, id) : null),
    parent: (user, _, { db }) => (isGroupManager(db, user.id) ? user : null),
  },

  MemberSubscription: {
    plan: generateMembersOnlyResolver("plan"),
    status: generateMembersOnlyResolver("status"),
    cancelsAtPeriodEnd: generateMembersOnlyResolver("cancelsAtPeriodEnd"),
    nextBillingDate: generateMembersOnlyResolver("nextBillingDate"),
  },
};

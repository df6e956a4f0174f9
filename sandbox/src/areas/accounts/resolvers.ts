/*
 * Connects the GraphQL operations on accounts to the rules, and decides who may read the private
 * fields of a user. Sign-in mutations pass through `signInAs`, after the code has been checked
 * either here or inside the rule that they call. Rules reject a bad request with an error, whereas
 * the `User` resolvers hide a field by returning null, so the rest of the query still succeeds.
 */
import { type Context, requireViewer } from "../../backend/context.ts";
import type { SubscriptionFilters } from "../../backend/events.ts";
import { paginate } from "../../backend/pagination.ts";
import { rejectAsForbidden, rejectRequest } from "../../backend/rejections.ts";
import type { Resolvers } from "../../schema.generated.ts";
import type { UserRow } from "./records.ts";
import {
  findMemberByPhoneNumber,
  isCodeValid,
  listUsers,
  parsePhoneNumber,
  registerMember,
  requireValidCode,
  sendCode,
  signIn,
  turnGuestIntoMember,
} from "./rules.ts";

/**
 * Signs the user in. Also sets `context.viewer`, so that the rest of this request runs as the signed-in user.
 */
const signInAs = (context: Context, user: Readonly<UserRow>) => {
  // Without this, a new member who asks for `email` in the response to `registerUser` would get
  // null, because the field resolvers compare the user with the viewer.
  context.viewer = user;
  return signIn(context.db, user);
};

export const resolvers: Resolvers = {
  Query: {
    user: (_, { input: { id } }, { db }) => (id == null ? null : db.users.getOrThrow(id)),
    userByPhoneNumber: (_, { input }, { db }) =>
      input.phoneNumber ? (findMemberByPhoneNumber(db, input.phoneNumber) ?? null) : null,
    usersFeed(_, { input }, { db, viewer }) {
      const { items: users, total } = paginate(listUsers(db, viewer, input), input);
      return { users, total };
    },
    accessFlags: (_, _args, { db }) => db.accessFlags.all().filter(({ isOn }) => isOn),
  },

  Mutation: {
    sendVerificationCode(_, { input }, { db }) {
      const phoneNumber = parsePhoneNumber(input.phoneNumber);
      const member = findMemberByPhoneNumber(db, phoneNumber);
      // Both checks are optional and come before `sendCode`, so a rejected request stores no code.
      if (input.shouldVerifyUser && !member) rejectRequest("No user found");
      if (input.shouldVerifyNotUser && member) rejectRequest("User found");
      sendCode(db, phoneNumber);
      return true;
    },
    checkVerificationCode: (_, { input }, { db }) =>
      isCodeValid(db, parsePhoneNumber(input.phoneNumber), input.verificationCode),
    registerUser: (_, { input }, context) => signInAs(context, registerMember(context.backend, input)),
    registerAnonymousUser(_, { input }, context) {
      const phoneNumber = parsePhoneNumber(input.phoneNumber);
      return signInAs(context, turnGuestIntoMember(context.backend, phoneNumber, input.verificationCode));
    },
    login(_, { input }, context) {
      const { db } = context;
      const phoneNumber = parsePhoneNumber(input.phoneNumber);
      // A wrong code is reported before an unknown number. Unlike registration, a login leaves the
      // code in place, so it can be used again.
      requireValidCode(db, phoneNumber, input.verificationCode);
      return signInAs(context, findMemberByPhoneNumber(db, phoneNumber) ?? rejectRequest("No user found"));
    },
    proxyLogin(_, { input }, context) {
      const { db } = context;
      const { isEmployee, phoneNumber } = requireViewer(context);
      if (!isEmployee || !phoneNumber) rejectAsForbidden();
      // The employee confirms with a code for their own number. After `signInAs`, the request runs
      // as the other user and no longer as the employee.
      requireValidCode(db, phoneNumber, input.verificationCode);
      return signInAs(context, db.users.getOrThrow(input.userId));
    },
  },

  User: {
    // Visible to the user and to the manager of the user's group plan.
    email: ({ id, email, groupManagerId }, _, { viewer }) =>
      viewer && (viewer.id === id || viewer.id === groupManagerId) ? email : null,
    // The viewer's own list of Facebook friends counts here, not the list of the user being read.
    phoneNumber: ({ id, phoneNumber }, _, { viewer }) =>
      viewer && (viewer.id === id || viewer.facebookFriendIds.includes(id)) ? phoneNumber : null,
    fbid: ({ id, fbid }, _, { viewer }) => (viewer?.id === id ? fbid : null),
    hasBillingAccount: ({ id, hasBillingAccount }, _, { viewer }) =>
      viewer?.id === id ? hasBillingAccount : null,
    hasTrialedPreviously: ({ id, hasTrialedPreviously }, _, { viewer }) =>
      viewer?.id === id ? hasTrialedPreviously : null,
  },
};

export const subscriptionFilters: SubscriptionFilters = {
  // Every signed-in viewer gets this event, whichever user it is about.
  userPrivacyUpdated: (_user, _args, { viewer }) => viewer !== null,
};

/*
 * Lets people register and log in with a phone number and a verification code. Requesting a code
 * comes first in both cases. For registration, the app can then check the code without an account,
 * create the account, and check the code again to attach the number to the new user. For login,
 * the code and the number alone identify the member. Registration and login both answer with an
 * access token.
 */
import type { FastifyInstance, FastifyReply } from "fastify";
import type { UserRow } from "../../areas/accounts/records.ts";
import {
  addPhoneNumber,
  addUser,
  claimEmail,
  findMemberByPhoneNumber,
  isCodeValid,
  parseEmail,
  parseNames,
  parsePhoneNumber,
  sendCode,
  signIn,
} from "../../areas/accounts/rules.ts";
import type { Tables } from "../../backend/backend.ts";
import { storePhoto } from "../../backend/photos.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import { createBodySchema, requireUser } from "./requests.ts";

/**
 * `login` tells whether the code is for logging in or for registering.
 */
type CodeRequest = { Body: { number: string; login: boolean } };
type VerificationRequest = { Body: { number: string; code: string } };
type RegistrationRequest = {
  Body: { email: string; firstName: string; lastName: string; image?: string | null };
};

const codeBodySchema = createBodySchema({ number: "string", code: "string" });

/** Returns the phone number. Rejects the request if the verification code is wrong. */
const requireVerifiedNumber = (db: Tables, { number, code }: VerificationRequest["Body"]): string => {
  // Codes and members are looked up by the parsed number, so "(415) 555-0123" and "+14155550123"
  // are treated as the same number.
  const phoneNumber = parsePhoneNumber(number, "Invalid phone number");
  return isCodeValid(db, phoneNumber, code)
    ? phoneNumber
    : rejectRequest("This code is wrong. Please try again.");
};

/**
 * Signs the user in, and sends the access token in quotes. Without quotes, the app would read a token of
 * digits as a number.
 */
const signInAndSendToken = (reply: FastifyReply, db: Tables, user: Readonly<UserRow>) =>
  reply.type("application/json").send(JSON.stringify(signIn(db, user).accessToken));

/**
 * Serves the legacy screens for registration and login. They create the account first, and add its phone
 * number later.
 */
export const serveSignIn = async (app: FastifyInstance) => {
  app.post<CodeRequest>(
    "/phone/request_verification",
    createBodySchema({ number: "string", login: "boolean" }),
    ({ backend: { db }, body }) => {
      // Login needs a number that belongs to a member, and registration needs one that doesn't.
      // Both checks come before `sendCode`, so a rejected request creates no code.
      const number = parsePhoneNumber(body.number, "Invalid phone number");
      const member = findMemberByPhoneNumber(db, number);
      if (body.login && !member) rejectRequest("Nobody has this phone number yet. Please create an account.");
      if (!body.login && member) rejectRequest("This phone number is already in use");
      sendCode(db, number);
      return { number };
    },
  );

  // Only checks the code. It needs no signed-in user, because the account may not exist yet.
  app.post<VerificationRequest>("/phone/soft_verification", codeBodySchema, ({ backend, body }) => ({
    number: requireVerifiedNumber(backend.db, body),
  }));

  app.post<VerificationRequest>("/phone/check_verification", codeBodySchema, (request) => {
    const { db } = request.backend;
    const number = requireVerifiedNumber(db, request.body);
    // The code is checked first, so a wrong code is reported even if nobody is signed in.
    addPhoneNumber(db, requireUser(request), number);
    return { number };
  });

  app.post<VerificationRequest>("/login/phone", codeBodySchema, ({ backend: { db }, body }, reply) => {
    // Looks for the member only after the code has proved to be right.
    const member = findMemberByPhoneNumber(db, requireVerifiedNumber(db, body));
    return signInAndSendToken(reply, db, member ?? rejectRequest("Nobody has this phone number yet"));
  });

  app.post<RegistrationRequest>(
    "/register",
    createBodySchema({ email: "string", firstName: "string", lastName: "string" }, { image: "string" }),
    ({ backend, body }, reply) => {
      const { db } = backend;
      // Names and email are parsed and the email is claimed before the user is added, so a
      // rejection in these steps leaves no half-finished account.
      const names = parseNames({ firstname: body.firstName, lastname: body.lastName });
      const email = parseEmail(body.email);
      claimEmail(db, email, `An account for ${email} already exists.`);
      // The account starts without a phone number. "/phone/check_verification" adds it once the
      // app has the token.
      const user = addUser(backend, { ...names, email, phoneNumber: null, isAnonymous: false });
      // The photo is added in a second step, because the update needs the id of the new user. Null
      // and an empty string both mean that there is no photo.
      if (body.image) db.users.update(user.id, { photo: storePhoto(backend, body.image) });
      return signInAndSendToken(reply, db, user);
    },
  );
};

import type { FastifyInstance, FastifyReply } from "fastify";
import type { UserRow } from "../../areas/accounts/records.ts";
import {
  addPhoneNumber,
  addUser,
  findMember,
  isCodeRight,
  readEmail,
  readNames,
  readPhoneNumber,
  sendCode,
  signIn,
  takeEmail,
} from "../../areas/accounts/rules.ts";
import { storePhoto } from "../../world/photos.ts";
import { refuse } from "../../world/refusals.ts";
import type { Tables } from "../../world/world.ts";
import { needCaller, takes } from "./requests.ts";

type CodeRequest = { Body: { number: string; login: boolean } };
type Code = { Body: { number: string; code: string } };
type NewAccount = { Body: { email: string; firstName: string; lastName: string; image?: string | null } };

const takesCode = takes({ number: "string", code: "string" });

/** The number, when the code is the one that was sent to it. */
const needCode = (db: Tables, { number, code }: Code["Body"]): string => {
  const phoneNumber = readPhoneNumber(number, "Invalid phone number");
  return isCodeRight(db, phoneNumber, code) ? phoneNumber : refuse("This code is wrong. Please try again.");
};

/** As JSON, since a token of digits only would be read as a number. */
const sendToken = (reply: FastifyReply, db: Tables, user: Readonly<UserRow>) =>
  reply.type("application/json").send(JSON.stringify(signIn(db, user).accessToken));

/** Signing up and in with a code, as the older wizards do it. An account gets its phone number last. */
export const serveSignIn = async (app: FastifyInstance) => {
  app.post<CodeRequest>(
    "/phone/request_verification",
    takes({ number: "string", login: "boolean" }),
    ({ world: { db }, body }) => {
      const number = readPhoneNumber(body.number, "Invalid phone number");
      const member = findMember(db, number);
      if (body.login && !member) refuse("Nobody has this phone number yet. Please create an account.");
      if (!body.login && member) refuse("This phone number is already in use");
      sendCode(db, number);
      return { number };
    },
  );

  app.post<Code>("/phone/soft_verification", takesCode, ({ world, body }) => ({
    number: needCode(world.db, body),
  }));

  app.post<Code>("/phone/check_verification", takesCode, (request) => {
    const { db } = request.world;
    const number = needCode(db, request.body);
    addPhoneNumber(db, needCaller(request), number);
    return { number };
  });

  app.post<Code>("/login/phone", takesCode, ({ world: { db }, body }, reply) => {
    const member = findMember(db, needCode(db, body));
    return sendToken(reply, db, member ?? refuse("Nobody has this phone number yet"));
  });

  app.post<NewAccount>(
    "/register",
    takes({ email: "string", firstName: "string", lastName: "string" }, { image: "string" }),
    ({ world, body }, reply) => {
      const { db } = world;
      const names = readNames({ firstname: body.firstName, lastname: body.lastName });
      const email = readEmail(body.email);
      takeEmail(db, email, `An account for ${email} already exists.`);
      const user = addUser(world, { ...names, email, phoneNumber: null, isAnonymous: false });
      if (body.image) db.users.update(user.id, { photo: storePhoto(world, body.image) });
      return sendToken(reply, db, user);
    },
  );
};

/*
 * Fills the sandbox's tables with access flags, user accounts, a session for each account, and
 * verification codes for the demo accounts. The demo accounts go in first, with fixed names and
 * phone numbers, and randomly named ones follow until the scaled total is reached. Both kinds pass
 * through one helper, which draws random details and lets the caller's values replace them. Ids
 * come from the size of the users table, and the email, photo and default phone number derive from
 * the id.
 */
import { getPhotoUrl } from "../../backend/photos.ts";
import type { SeedContext } from "../../backend/seedContext.ts";
import { hour } from "../../backend/time.ts";
import { localCities } from "../settings/seed.ts";
import { demoAccounts, getDemoUserId, verificationCode } from "./demoAccounts.ts";
import type { UserRow } from "./records.ts";
import { addUser } from "./rules.ts";

const firstnames =
  "Ada Aisha Alana Amara Amelia Anders Andre Anika Anton Aria Ben Bianca Caleb Camila Carlos Celia Chloe Clara Cole Dana Daniel Darius Diego Elena Eli Elise Emma Esther Ethan Eva Farah Felix Fiona Gabriel Grace Hana Hassan Hugo Imani Irene Isaac Ivy Jamal Jasper Jonas Josie Julia Kai Kenji Kira Lara Leo Lena Liam Lucia Malik Mara Marco Mei Mila Miles Nadia Naomi Nico Noah Nina Olive Omar Oscar Paula Priya Quentin Rafael Reza Rosa Ruby Ruth Samir Sasha Selma Simon Sofia Talia Tara Theresa Tomas Uma Valerie Victor Wendy Xavier Yara Yusuf Zoe".split(
    " ",
  );
const lastnames =
  "Abbott Acosta Adler Ahmed Alvarez Amin Arnold Bailey Baker Banks Barrett Bauer Bennett Bishop Boone Bowen Bryant Calloway Campbell Castillo Chang Chen Cho Cohen Crane Cruz Dalton Daniels Davila Decker Delgado Diaz Dixon Duarte Eaton Ellis Estrada Evans Farrell Fields Flores Foster Freeman Garcia Gibbs Goldberg Gomez Graham Gupta Hale Harper Hayes Herrera Hill Holloway Huang Hughes Ibrahim Iyer Jensen Johnson Joshi Kaplan Keller Khan Kim Klein Lambert Lawson Lee Lopez Maddox Martin Mendoza Meyer Miller Morales Murphy Nakamura Nguyen Novak Nunez Okafor Olsen Ortiz Owens Park Patel Perez Pierce Porter Quigley Ramirez Reed Reyes Rivera Rossi Russo Santos Schmidt Shah Singh Soto Stone Sullivan Tanaka Torres Tran Vargas Vega Wagner Walsh Wang Weber White Wong Wright Yamada Young Zhang Ziegler".split(
    " ",
  );

/**
 * The area codes of the seeded phone numbers. In each area, the numbers 555-0100 to 555-0199 belong to no
 * real phone.
 */
const areaCodes = [
  202, 703, 301, 571, 240, 410, 443, 804, 757, 540, 434, 276, 302, 215, 267, 610, 484, 717, 814, 724, 412,
  570, 304, 917, 212, 646, 718, 347, 929, 516, 631, 914, 845, 518, 607, 315, 585, 716, 203, 860, 401, 617,
  508, 413, 978,
];
/**
 * The hundreds of the id choose the area code, and its last two digits end the number, so no two
 * ids share one. Id 1 becomes +12025550101, and id 100 becomes +17035550100. The 45 area codes
 * last up to id 4499; later ids get null instead of a repeated number.
 */
const createPhoneNumber = (id: number): string | null => {
  const areaCode = areaCodes[Math.floor(id / 100)];
  return areaCode === undefined ? null : `+1${areaCode}55501${String(id % 100).padStart(2, "0")}`;
};

const accessFlags = {
  HIDE_VIRTUAL_PLAN: false,
  IN_PERSON: true,
  INSTRUCTOR_SUBSCRIPTIONS: true,
  INSTRUCTOR_SUBSCRIPTIONS_SIGNUP: true,
  THIRD_PARTY_INGEST: true,
  VENMO_KILLER: true,
  VIDEO_UPLOAD: true,
};

export const seedAccounts = ({ db, now, random, scaleCount, pickRecentTime }: SeedContext) => {
  for (const [token, isOn] of Object.entries(accessFlags)) db.accessFlags.insert({ token, isOn });

  // Activities and gyms must already be in their tables, because their ids are read once here and
  // the accounts sample their quick picks and favorites from them.
  const activityIds = db.activities.all().map(({ id }) => id);
  const gymIds = db.gyms.all().map(({ id }) => id);

  // The caller's values are spread last, so they win, but the random values they replace are still
  // drawn. Adding, removing or reordering a draw shifts the random sequence, and with it the later
  // accounts and session tokens.
  const seedUser = (values: Partial<UserRow> & Pick<UserRow, "firstname" | "lastname">) => {
    // Ids stay consecutive and unique only while no user is deleted during seeding: with 7 users
    // in the table, the next id is 8.
    const id = db.users.size + 1;
    const [city, state, latitude, longitude] = random.chance(0.6) ? localCities[0] : random.pick(localCities);
    addUser(
      { db, now: () => now },
      {
        id,
        photo: random.chance(0.9) ? getPhotoUrl("people", id) : null,
        location: { id, city, state, latitude, longitude },
        email: `${values.firstname}.${values.lastname}.${id}@example.com`.toLowerCase(),
        phoneNumber: createPhoneNumber(id),
        registeredTime: pickRecentTime(900),
        isAnonymous: false,
        isPrivate: random.chance(0.1),
        fbid: random.chance(0.3) ? String(100_000_000 + id) : null,
        quickPickIds: random.sample(activityIds, random.integer(0, 5)),
        favoriteGymIds: random.sample(gymIds, random.integer(0, 4)),
        hasTrialedPreviously: random.chance(0.4),
        ...values,
      },
    );
    // The token is the same in every run, so that a browser stays signed in when the sandbox restarts.
    db.sessions.insert({
      userId: id,
      token: Array.from({ length: 4 }, () => random.next().toString(36).slice(2)).join(""),
    });
  };

  for (const { firstname, lastname, phoneNumber } of Object.values(demoAccounts)) {
    seedUser({ firstname, lastname, phoneNumber, isPrivate: false, fbid: null });
    db.verificationCodes.insert({ phoneNumber, code: verificationCode });
  }
  const newcomerId = getDemoUserId("newcomer");
  // Replaces the random details from the seeding helper, so that this account looks an hour old
  // and has no history.
  db.users.update(newcomerId, {
    photo: null,
    registeredTime: now - hour,
    quickPickIds: [],
    favoriteGymIds: [],
    hasTrialedPreviously: false,
  });
  db.users.update(getDemoUserId("staff"), { isEmployee: true });

  const total = scaleCount(360);
  // The total includes the demo accounts. If the scaled total is no higher than their number, no
  // random accounts are added.
  while (db.users.size < total)
    seedUser({ firstname: random.pick(firstnames), lastname: random.pick(lastnames) });
};

/** The verification code that works for every phone number in the sandbox. */
export const verificationCode = "12345";

/** One demo user for each role. Their user ids are 1, 2, 3 and so on, in this order. */
export const demoAccounts = {
  newcomer: {
    firstname: "Nora",
    lastname: "Quinn",
    phoneNumber: "+12025550101",
    description: "a new member without a plan",
  },
  member: {
    firstname: "Maya",
    lastname: "Brooks",
    phoneNumber: "+12025550102",
    description: "a member with venue access",
  },
  manager: {
    firstname: "Gavin",
    lastname: "Marsh",
    phoneNumber: "+12025550103",
    description: "a manager of a group plan",
  },
  instructor: {
    firstname: "Ines",
    lastname: "Calder",
    phoneNumber: "+12025550104",
    description: "an approved instructor with a payout account and subscribers",
  },
  newInstructor: {
    firstname: "Theo",
    lastname: "Lang",
    phoneNumber: "+12025550105",
    description: "an instructor just starting",
  },
  staff: {
    firstname: "Stella",
    lastname: "Frost",
    phoneNumber: "+12025550106",
    description: "a member of staff",
  },
};

export type DemoAccount = keyof typeof demoAccounts;

export const getDemoUserId = (account: DemoAccount): number => Object.keys(demoAccounts).indexOf(account) + 1;

export const isDemoUser = (userId: number): boolean => userId <= Object.keys(demoAccounts).length;

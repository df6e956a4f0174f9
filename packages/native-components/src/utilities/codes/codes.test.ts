import { durezRefcode, getClassBookingCode } from ".";

jest.mock("@quorvale/device", () => ({
  settings: { CLASS_BOOKING_SALT: "Quiet River Stone Garden", DUREZ_REFCODE_SALT: "slow boats on the lake" },
}));

test("booking codes consist of capital letters and digits, referral codes of lowercase letters", () => {
  const maxId = 2 ** 31 - 1;
  expect(getClassBookingCode({ classId: 1, userId: 2 })).toMatch(/^[A-Z0-9]{5,}$/);
  expect(getClassBookingCode({ classId: maxId, userId: maxId })).not.toBe(
    getClassBookingCode({ classId: maxId, userId: maxId - 1 }),
  );
  expect(getClassBookingCode({ classId: undefined, userId: 2 })).toBe("");
  expect(durezRefcode.encode(1, 2)).toMatch(/^[a-z]{5,}$/);
});

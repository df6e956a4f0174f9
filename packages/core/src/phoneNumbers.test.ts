import { convertPhoneNumber, convertPhoneNumberToHuman } from "./phoneNumbers";

const TEST_NUMBER = "+10005550001";

test.each([
  ["(202) 555-0143", "+12025550143", "(202) 555-0143"],
  ["+44 20 7946 0958", "+442079460958", "020 7946 0958"],
  [TEST_NUMBER, TEST_NUMBER, null],
  ["+10005550009", null, null],
  ["letters", null, null],
  ["12", null, null],
  ["", null, null],
  [null, null, null],
])("converts %p", (text, international, human) => {
  expect(convertPhoneNumber(text, [TEST_NUMBER])).toBe(international);
  expect(convertPhoneNumberToHuman(text)).toBe(human);
});

/*
 * Checks that server messages are matched as a whole. The last case begins with a known message
 * but continues, so it has to give the general text.
 */
import { getNameRejectionText } from "./EditUserName.utils";

test.each([
  [
    "GraphQL error: firstname and lastname cannot be longer than 30 characters",
    "Firstname and lastname cannot be longer than 30 characters",
  ],
  ["GraphQL error: firstname is required", "Firstname cannot be blank"],
  ["GraphQL error: lastname is required", "Lastname cannot be blank"],
  ["GraphQL error: lastname is required by law", "Something went wrong"],
])("the server's error %j is shown as %j", (message, text) => {
  expect(getNameRejectionText(message)).toBe(text);
});

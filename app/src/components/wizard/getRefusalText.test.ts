/*
 * Checks that a message comes through only if it contains an allowed phrase, and that an HTML page
 * or an answer with status 500 gives undefined.
 */
import { RestError } from "../../legacyApi/restClient";
import { getRefusalText } from "./getRefusalText";

const page = "<html>Please create an account</html>";

test.each([
  [400, "Please create an account.", "Please create an account."],
  [400, "Bad row 5", undefined],
  [404, page, undefined],
  [500, "Error: create an account failed", undefined],
])("of an answer with status %s the person reads only what is meant for them", (status, body, text) => {
  expect(getRefusalText(new RestError("Refused", { body, status }), ["create an account"])).toBe(text);
});

import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { SessionEnded } from "../../graphql";
import { tellFailure } from ".";

test("a failure is told, unless the person was signed out meanwhile", () => {
  tellFailure(new SessionEnded());
  expect(openDialogs).toEqual([]);
  tellFailure(new Error("Network request failed"));
  expect(openDialogs).toMatchObject([{ label: "Something went wrong" }]);
});

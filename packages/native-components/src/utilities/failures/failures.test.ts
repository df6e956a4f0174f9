import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { SessionEnded } from "../../graphql";
import { tellFailure } from ".";

test("a failure is told, unless the person was signed out meanwhile", () => {
  tellFailure(new SessionEnded());
  expect(openDialogs).toEqual([]);
  tellFailure(new Error("Network request failed"));
  tellFailure(new Error("GraphQL error: Not now"));
  expect(openDialogs.map(({ label }) => label)).toEqual(["Something went wrong", "Something went wrong"]);
  const speakOfConnection = openDialogs.map(({ content }) => JSON.stringify(content).includes("connection"));
  expect(speakOfConnection).toEqual([true, false]);
});

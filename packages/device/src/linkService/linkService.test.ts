import { linkService, type OpenedLink } from ".";
import { passLinkToApp } from "./openedLinks";

const flushPromises = () => new Promise((resolve) => setTimeout(resolve));

test("the link that opened the app waits for the first subscriber; later links arrive at once", async () => {
  const received: [string, OpenedLink][] = [];
  passLinkToApp({ uri: "opening" });
  const unsubscribe = linkService.subscribe((link) => received.push(["first", link]));
  linkService.subscribe((link) => received.push(["second", link]));
  await flushPromises();
  unsubscribe();
  passLinkToApp({ uri: "later" });
  expect(received).toEqual([
    ["first", { uri: "opening" }],
    ["second", { uri: "later" }],
  ]);
});

test("a short link contains the link's data in its query", async () => {
  const payload = JSON.stringify({ classId: 12 });
  const link = await linkService.createLinkObject({
    canonicalIdentifier: "event-profile-12",
    title: "Yoga",
    contentDescription: "At sunrise",
    customMetadata: { route: "event-profile", payload },
  });
  const { url = "" } = await link.generateShortUrl({
    feature: "deepLinkRoute: event-profile",
    tags: ["id:12"],
  });
  expect(Object.fromEntries(new URL(url).searchParams)).toEqual({ route: "event-profile", payload });
});

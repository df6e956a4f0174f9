import { expect, type Page, test } from "@playwright/test";
import { createWorld, type WorldControl } from "@quorvale/sandbox/src/control.ts";

/** The tokens of the app's sockets, in the order in which they were opened. */
const followSockets = (page: Page) => {
  const tokens: (string | null)[] = [];
  page.on("websocket", (socket) =>
    socket.on("framesent", ({ payload }) => {
      const message = JSON.parse(String(payload));
      if (message.type === "connection_init") tokens.push(message.payload.authToken);
    }),
  );
  return tokens;
};

const listNames = async (world: WorldControl) => (await world.listRequests()).map(({ name }) => name);

test("a newcomer signs up on the way and comes back", async ({ baseURL, page }) => {
  const world = await createWorld(baseURL ?? "");
  const socketTokens = followSockets(page);
  const press = (name: string) => page.getByRole("button", { name }).click();
  const type = (label: string, text: string) => page.getByRole("textbox", { name: label }).fill(text);
  const dismiss = async (title: string) => {
    await page.getByRole("dialog", { name: title }).getByRole("button", { name: "OK" }).click();
  };

  await page.goto(`/?API_URL=${world.apiUrl}`);
  await expect(page.getByRole("tab")).toHaveText(["Explore", "Saved", "Activity"]);
  await page.getByRole("tab", { name: "Saved" }).click();
  await dismiss("Login or sign up to start Quorvaleing");
  await press("Create a new account");

  await type("PHONE NUMBER", "(415) 555-0143");
  await press("Submit");
  await expect(page.getByText("we sent to (415) 555-0143")).toBeVisible();

  await type("VERIFICATION CODE", "99999");
  await press("Submit");
  await dismiss("Wrong verification code. Please check your messages.");
  await expect(page.getByRole("textbox", { name: "VERIFICATION CODE" })).toHaveValue("99999");
  await type("VERIFICATION CODE", "12345");
  await press("Submit");

  const { email: takenEmail } = await world.readRecord("users", 1);
  await type("FIRST NAME", "Anna");
  await type("LAST NAME", "Lind");
  await type("EMAIL", takenEmail ?? "");
  await press("Signup");
  await dismiss("This email has already been taken");
  await expect(page.getByRole("textbox", { name: "FIRST NAME" })).toHaveValue("Anna");
  await expect(page.getByRole("textbox", { name: "LAST NAME" })).toHaveValue("Lind");
  await type("EMAIL", "anna.lind@quorvale.test");
  const before = (await listNames(world)).length;
  await press("Signup");
  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");
  console.log(await listNames(world), socketTokens, before);
});

import { readFileSync } from "node:fs";
import { join } from "node:path";
import { readSettings, sandboxSettings, validateSettings } from "./table";

test("a production build requires its own settings, while the sandbox has defaults", () => {
  expect(validateSettings(readSettings({}))).toEqual([]);
  const errors = validateSettings(readSettings({ ENV: "production", API_URL: "api.example" })).join("\n");
  expect(errors).toContain("STRIPE_KEY is missing");
  expect(errors).toContain('API_URL has to be an http or https URL, but is "api.example".');
});

test("the README lists every setting", () => {
  const readme = readFileSync(join(__dirname, "../../../../README.md"), "utf8");
  expect(Object.keys(sandboxSettings).filter((name) => !readme.includes(`\`${name}\``))).toEqual([]);
});

import { chromium } from "playwright-core";
const [out, h, ...names] = process.argv.slice(2);
const b = await chromium.launch({ executablePath: "/usr/bin/chromium" });
const p = await b.newPage({ viewport: { width: 2000, height: 900 } });
const fs = await import("node:fs");
await p.setContent(`<body style="margin:0;background:#f0f;display:inline-flex;flex-wrap:wrap;gap:8px;align-items:flex-start">` + names.map((n) => `<img style="height:${h}px" src="data:image/png;base64,${fs.readFileSync(`/tmp/p4123/${n}.png`).toString("base64")}">`).join("") + "</body>");
await p.locator("body").screenshot({ path: `/tmp/p4123/${out}.png` });
await b.close();

/*
 * Shows a test page for payout setup and handles its only button. Both routes look up the link by
 * the id in the URL, and send the browser to the link's refresh URL if it has expired. Otherwise,
 * GET renders the instructor's current state without changing it, while POST confirms the account
 * and returns the browser to the app's return URL.
 */
import type { FastifyInstance, FastifyRequest } from "fastify";
import { confirmPayoutAccount } from "../../areas/instructors/rules.ts";
import { rejectAsNotFound } from "../../backend/rejections.ts";

type Route = { Params: { id: string } };

/**
 * Replaces characters with numeric references, so "&" becomes "&#38;". One pass handles all of
 * them, so the "&" of a new reference isn't escaped again. Quotes are included because the return
 * URL ends up inside an attribute.
 */
const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

/**
 * Rejects unknown ids, but only marks expired links, because the callers still need the link's
 * `refreshUrl` to redirect. A link counts as expired from the exact moment of `expiresTime`.
 */
const requirePayoutLink = ({ params, backend }: FastifyRequest<Route>) => {
  const link = backend.db.payoutLinks.get(params.id) ?? rejectAsNotFound("This payout page was");
  return { ...link, isExpired: link.expiresTime <= backend.now() };
};

type PageValues = { name: string; country: string; isValid: boolean; returnUrl: string };

/**
 * The form has no action, so it posts to the URL of the page itself, which is the POST route
 * below. It uses "text/plain" because Fastify parses that type by default, but not the type that
 * browsers normally use for forms.
 */
const renderPage = ({ name, country, isValid, returnUrl }: PageValues) => `<!DOCTYPE html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Payout account</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; color: #1f2a44; background: #f4f6fa; margin: 0; padding: 48px 16px }
  main { max-width: 400px; margin: auto; padding: 32px; border-radius: 12px; background: #fff;
    box-shadow: 0 2px 12px #1f2a4420 }
  h1 { font-size: 22px; margin: 0 0 8px }
  dl { display: grid; grid-template-columns: auto 1fr; gap: 8px 24px; margin: 24px 0 }
  dt { opacity: .6 }
  dd { margin: 0 }
  button { width: 100%; padding: 12px; border: 0; border-radius: 8px; font: inherit; font-weight: 600;
    color: #fff; background: #4b55d6; cursor: pointer }
  a { display: block; margin-top: 16px; text-align: center; color: inherit }
</style>
<main>
  <h1>${isValid ? "Your payout account" : "Set up your payout account"}</h1>
  This is a test page: no real account is needed, and no money moves.
  <dl>
    <dt>Name</dt><dd>${escapeHtml(name)}</dd>
    <dt>Country</dt><dd>${escapeHtml(country)}</dd>
    <dt>Account</dt><dd>Test bank •••• 6789</dd>
  </dl>
  <form method="post" enctype="text/plain"><button>${isValid ? "Save" : "Finish setup"}</button></form>
  <a href="${escapeHtml(returnUrl)}">Back without ${isValid ? "saving" : "finishing"}</a>
</main>
</html>`;

/** Replaces the payment service's pages where instructors set up payouts. The id in the URL is a secret. */
export const servePayoutSetup = async (app: FastifyInstance) => {
  app.get<Route>("/payouts/:id", (request, reply) => {
    const { isExpired, instructorId, refreshUrl, returnUrl } = requirePayoutLink(request);
    if (isExpired) return reply.redirect(refreshUrl);
    const { db } = request.backend;
    // Instructors share their id with their user, so the same id finds the payout data here and
    // the name below.
    const { hasValidPayoutAccount: isValid, payoutCountry } = db.instructors.getOrThrow(instructorId);
    const { firstname, lastname } = db.users.getOrThrow(instructorId);
    // Every value other than "CA", including a missing one, is shown as the United States.
    const country = payoutCountry === "CA" ? "Canada" : "United States";
    return reply
      .type("text/html; charset=utf-8")
      .header("Cache-Control", "no-store")
      .send(renderPage({ name: `${firstname} ${lastname}`, country, isValid, returnUrl }));
  });

  app.post<Route>("/payouts/:id", (request, reply) => {
    const { isExpired, instructorId, refreshUrl, returnUrl } = requirePayoutLink(request);
    // Status 303 makes the browser load the next page with GET instead of repeating the POST.
    if (isExpired) return reply.redirect(refreshUrl, 303);
    confirmPayoutAccount(request.backend, instructorId);
    return reply.redirect(returnUrl, 303);
  });
};

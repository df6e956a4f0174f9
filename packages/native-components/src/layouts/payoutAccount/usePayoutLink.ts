import type { TypedDocumentNode } from "@apollo/client";
import { useEffect, useEffectEvent, useState } from "react";
import { useSendMutation } from "../../graphql";
import { routes } from "../../routes";
import { isWeb, STRIPE_CONNECT_REFRESH_URL, STRIPE_CONNECT_RETURN_URL } from "../../utilities/platform";

/**
 * The page that instructors see when they return from the payment service in a browser. On phones, a deep
 * link returns them to the app, but browsers can't open this link.
 */
const webReturnUrl = isWeb && `${window.location.origin}${routes.InstructorSettings.path}`;

/**
 * The payment service opens `returnUrl` when the instructor leaves its pages. If the link to these pages has
 * expired, the service opens `refreshUrl`.
 */
export const returnUrls = {
  refreshUrl: webReturnUrl || STRIPE_CONNECT_REFRESH_URL,
  returnUrl: webReturnUrl || STRIPE_CONNECT_RETURN_URL,
};

type PayoutLinkData = { createPayoutAccountLink: { link: string | null } | null };

/**
 * Requests the link to the payment service's pages. `link` is null until the response arrives. `onRetry` is
 * only set after an error.
 */
export const usePayoutLink = (
  mutation: TypedDocumentNode<PayoutLinkData, { input: typeof returnUrls }>,
): { link: string | null; onRetry?: () => void } => {
  const [createLink] = useSendMutation(mutation);
  const [link, setLink] = useState<string | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const requestLink = async () => {
    setHasFailed(false);
    const { record } = await createLink({ input: returnUrls });
    setLink(record?.link ?? null);
    setHasFailed(!record?.link);
  };
  const requestFirstLink = useEffectEvent(requestLink);
  useEffect(() => void requestFirstLink(), []);
  return { link, onRetry: hasFailed ? () => void requestLink() : undefined };
};

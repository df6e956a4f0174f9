import type { TypedDocumentNode } from "@apollo/client";
import { useEffect, useEffectEvent, useState } from "react";
import { useSendMutation } from "../../graphql";
import { routes } from "../../routes";
import { isWeb, STRIPE_CONNECT_REFRESH_URL, STRIPE_CONNECT_RETURN_URL } from "../../utilities/platform";

/** No browser takes share links. There, instructors come back to the site that they are signed in at. */
const webReturnUrl = isWeb && `${window.location.origin}${routes.InstructorSettings.path}`;

/** Where the payout pages lead back to: when they are left, and when their address has expired. */
export const returnUrls = {
  refreshUrl: webReturnUrl || STRIPE_CONNECT_REFRESH_URL,
  returnUrl: webReturnUrl || STRIPE_CONNECT_RETURN_URL,
};

type PayoutLinkData = { createPayoutAccountLink: { link: string | null } | null };

/** Asks for the address of the payout pages. Null until there is one; after a failure it can be asked for again. */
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

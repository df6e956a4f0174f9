import type { TypedDocumentNode } from "@apollo/client";
import { settings } from "@quorvale/device";
import { useEffect, useState } from "react";
import { useSendMutation } from "../../graphql";

/** Where the payout pages lead back to: when they are left, and when their address has expired. */
export const returnAddresses = {
  refreshUrl: settings.STRIPE_CONNECT_REFRESH_URL,
  returnUrl: settings.STRIPE_CONNECT_RETURN_URL,
};

type LinkAnswer = { createPayoutAccountLink: { link: string | null } | null };

/** Asks once for the address of the payout pages. Null until there is one. */
export const usePayoutLink = (
  mutation: TypedDocumentNode<LinkAnswer, { input: typeof returnAddresses }>,
): string | null => {
  const [createLink] = useSendMutation(mutation);
  const [link, setLink] = useState<string | null>(null);
  useEffect(() => {
    void createLink({ input: returnAddresses }).then(({ record }) => setLink(record?.link ?? null));
  }, []);
  return link;
};

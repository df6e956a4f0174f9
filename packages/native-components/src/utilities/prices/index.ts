import dayjs from "dayjs";

/** An amount in dollars as it was typed. What isn't part of one, such as the sign, is left out. */
export const sanitizeAmount = (text: string): string => text.replace(/[^\d.,]/g, "");

/**
 * The cents of such an amount. Many phones offer a comma and no point, so a last comma with one or two digits behind it is
 * the point; any other groups the dollars. Moving the point is exact, a product isn't.
 */
export const parseCents = (text: string): number => {
  const amount = text.replace(/[.,]+$/, "");
  const [, dollars = amount, cents = ""] = amount.match(/^(.*)(?:\.|,(?=\d\d?$))(\d*)$/) ?? [];
  return Math.round(Number(`${dollars.replace(/[.,]/g, "")}.${cents}e2`) || 0);
};

/** The price of a product, which is given in cents. */
export const getProductPrice = ({
  product,
}: {
  product?: { readonly price?: number | null } | null;
}): string => `$${(Math.max(product?.price ?? 0, 0) / 100).toFixed(2)}`;

type SoldClass = {
  readonly dropInProduct?: {
    readonly primaryPrice?: { readonly unitAmount?: number | null } | null;
  } | null;
};

/** What a place in an instructor's class costs. */
export const formatDropInPrice = ({ dropInProduct }: SoldClass): string =>
  getProductPrice({ product: { price: dropInProduct?.primaryPrice?.unitAmount } });

type Seller = { readonly classSettings?: { readonly noRefundWindowHours?: number | null } | null };

/** How many hours before a class its price is no longer refunded. */
export const getNoRefundHours = (instructor?: Seller | null): number =>
  instructor?.classSettings?.noRefundWindowHours ?? 8;

export const getNoRefundText = (instructor?: Seller | null): string =>
  `Cancellations within ${getNoRefundHours(instructor)} hours of class time cannot be refunded.`;

export const getFreeCancellationText = (refundEndTime: number): string =>
  `Free cancellation until ${dayjs.unix(refundEndTime).format("h:mm A [on] MMM DD")}`;

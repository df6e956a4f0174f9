import dayjs from "dayjs";

/** Removes everything from a typed price that can't be part of a number, such as the dollar sign. */
export const sanitizeAmount = (text: string): string => text.replace(/[^\d.,]/g, "");

/**
 * Converts a typed price in dollars to cents. Many phone keyboards have no point. So a comma before the last
 * one or two digits also counts as the decimal point. All other commas separate thousands. The `e2`
 * multiplies the number by 100 without rounding errors.
 */
export const parseCents = (text: string): number => {
  const amount = text.replace(/[.,]+$/, "");
  const [, dollars = amount, cents = ""] = amount.match(/^(.*)(?:\.|,(?=\d\d?$))(\d*)$/) ?? [];
  return Math.round(Number(`${dollars.replace(/[.,]/g, "")}.${cents}e2`) || 0);
};

/** Converts a price to dollars, rounded to whole cents. The text may begin with "$", as saved prices do. */
export const parseDollars = (text: string): number => parseCents(text.replace("$", "")) / 100;

/** Formats the price of a product in dollars. The price itself is in cents. */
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

/** Formats the price for which members can book a single class. */
export const formatDropInPrice = ({ dropInProduct }: SoldClass): string =>
  getProductPrice({ product: { price: dropInProduct?.primaryPrice?.unitAmount } });

type Seller = { readonly classSettings?: { readonly noRefundWindowHours?: number | null } | null };

/** Returns how many hours before a class its price stops being refundable. */
export const getNoRefundHours = (instructor?: Seller | null): number =>
  instructor?.classSettings?.noRefundWindowHours ?? 8;

export const getNoRefundText = (instructor?: Seller | null): string =>
  `Cancellations within ${getNoRefundHours(instructor)} hours of class time cannot be refunded.`;

export const getFreeCancellationText = (refundEndTime: number): string =>
  `Free cancellation until ${dayjs.unix(refundEndTime).format("h:mm A [on] MMM DD")}`;

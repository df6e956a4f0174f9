/** The price of a product, which is given in cents. */
export const getProductPrice = ({
  product,
}: {
  product?: { readonly price?: number | null } | null;
}): string => `$${(Math.max(product?.price ?? 0, 0) / 100).toFixed(2)}`;

type Seller = { readonly classSettings?: { readonly noRefundWindowHours?: number | null } | null };

/** How many hours before a class its price is no longer refunded. */
export const getNoRefundHours = (instructor?: Seller | null): number =>
  instructor?.classSettings?.noRefundWindowHours ?? 8;

/** The price of a product, which is given in cents. */
export const getProductPrice = ({
  product,
}: {
  product?: { readonly price?: number | null } | null;
}): string => `$${(Math.max(product?.price ?? 0, 0) / 100).toFixed(2)}`;

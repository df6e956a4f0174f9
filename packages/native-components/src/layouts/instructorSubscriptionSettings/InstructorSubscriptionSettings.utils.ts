export const MIN_PRICE = 5;

export const getConfirmPriceText = ({
  dollars,
  hasProduct,
}: {
  dollars: number;
  hasProduct: boolean;
}): string =>
  hasProduct
    ? `You are about to change your subscription price to $${dollars}. This change will take effect immediately. Current subscribers will not be prorated. Starting at their next billing period, they will be billed at the new price. We highly recommend communicating these changes to your community before updating your price.`
    : `Are you sure you’d like to set your subscription price to $${dollars}?`;

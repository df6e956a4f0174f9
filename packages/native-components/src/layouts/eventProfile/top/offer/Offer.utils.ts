/*
 * Chooses the title and description of the offer: the plan texts if instructor subscriptions are
 * off, otherwise texts built from the instructor's name and first product.
 */
import { getProductPrice } from "../../../../utilities/prices";
import type { TopClass } from "../Top.fragments";

export const getOfferTexts = ({
  hasInstructorSubscriptions,
  instructor2,
  isTrialOffered,
}: Pick<TopClass, "instructor2"> & { hasInstructorSubscriptions: boolean; isTrialOffered: boolean }) => {
  if (!hasInstructorSubscriptions) {
    return {
      description: `${isTrialOffered ? "14-day free trial.\n" : ""}Plans start at $20/month`,
      title: "Purchase a plan to attend this class",
    };
  }
  // A missing or blank name ends up falsy here, so both texts below fall back to wording without a
  // name.
  const name = instructor2?.user?.firstname?.trim();
  const product = instructor2?.instructorProducts?.[0];
  return {
    description: product
      ? `${getProductPrice({ product })} per month`
      : `Uh oh! It looks like ${name || "this instructor"} hasn’t finished setting up their account.\nCheck back later to subscribe to them.`,
    title: name
      ? `Subscribe to ${name} to attend their on-demand classes`
      : "Subscribe to attend on-demand classes",
  };
};

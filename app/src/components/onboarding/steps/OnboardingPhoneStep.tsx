/*
 * Asks a new user for a phone number, the first answer that the later steps build on.
 */
import { analyticsClient } from "@quorvale/device";
import { PhoneStep } from "../../wizard";
import type { StepProps } from "../Onboarding.utils";

/**
 * `PhoneStep` gets this as `onSent`, so the tracking stays separate from `next`.
 */
const trackPhone = (phone: string): void => {
  analyticsClient.track("phone_number_submitted", { phone });
};

export const OnboardingPhoneStep = ({ back, next }: StepProps) => (
  <PhoneStep
    back={back}
    isLogin={false}
    next={next}
    onSent={trackPhone}
    readablePhrases={["Invalid phone number", "already in use"]}
    placeholder="(555) 555-5555"
    title="Welcome to Quorvale! Enter your phone number to get started."
  />
);

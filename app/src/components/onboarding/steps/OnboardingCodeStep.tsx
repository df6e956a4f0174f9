/*
 * Checks the typed code for the phone number from the answers. The code itself becomes an answer
 * too, because the registration sends it again.
 */
import { analyticsClient } from "@quorvale/device";
import { LegacyApi } from "../../../legacyApi";
import { CodeStep, generateShowError, getRejectionText } from "../../wizard";
import type { StepProps } from "../Onboarding.utils";

/**
 * Resolves to a function for either outcome, so a failed verification doesn't reject but yields
 * the function that shows the error.
 */
const verifyCode = async (code: string, phone: string, next: StepProps["next"]): Promise<() => void> => {
  try {
    await LegacyApi.getInstance().softVerification(phone, code);
    analyticsClient.track("phone_number_verified", { phone });
    return () => next({ code });
  } catch (error) {
    return generateShowError(getRejectionText(error) ?? "Please try again!");
  }
};

export const OnboardingCodeStep = ({ answers: { phone = "" }, back, next }: StepProps) => (
  <CodeStep back={back} verifyCode={(code) => verifyCode(code, phone, next)} />
);

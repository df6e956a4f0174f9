import { tellRefusal } from "../hooks/tellRefusal";
import { usePrivacy } from "../hooks/usePrivacy";
import type { StepProps } from "../steps";
import { Privacy } from "./Privacy";

export const PrivacyDataLayer = ({ setScreen, visit }: StepProps) => {
  const [isPrivate, setIsPrivate] = usePrivacy(visit, tellRefusal);
  return <Privacy isPrivate={isPrivate} onBack={() => setScreen("LANDING")} onChange={setIsPrivate} />;
};

import { showSaveError } from "../hooks/showSaveError";
import { usePrivacy } from "../hooks/usePrivacy";
import { type OtherStepProps, useStepBack } from "../steps";
import { Privacy } from "./Privacy";

export const PrivacyDataLayer = ({ backButton, setScreen, visit }: OtherStepProps) => {
  const [isPrivate, setIsPrivate] = usePrivacy(visit, showSaveError);
  const goBack = () => setScreen("LANDING");
  useStepBack(backButton, goBack);
  return <Privacy isPrivate={isPrivate} onBack={goBack} onChange={setIsPrivate} />;
};

import { showSaveError } from "../hooks/showSaveError";
import { updateCheckinPrivacyMutation, usePrivacy } from "../hooks/usePrivacy";
import { type SubStepProps, useStepBackHandler } from "../steps";
import { Privacy } from "./Privacy";

export const PrivacyDataLayer = ({ backHandlerRef, setScreen, visit }: SubStepProps) => {
  const [isPrivate, setIsPrivate] = usePrivacy(visit, updateCheckinPrivacyMutation, showSaveError);
  const goBack = () => setScreen("LANDING");
  useStepBackHandler(backHandlerRef, goBack);
  return <Privacy isPrivate={isPrivate} onBack={goBack} onChange={setIsPrivate} />;
};

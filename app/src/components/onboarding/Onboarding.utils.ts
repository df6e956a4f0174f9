import { crashReports, type PermissionStatus } from "@quorvale/device";
import { ONBOARDING_SCREENS } from "@quorvale/native-components/src/constants";
import type { Navigation } from "@quorvale/native-components/src/utilities/navigation";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { useEffect } from "react";

/** What the user has entered so far. Later steps need it. */
export type Answers = {
  code?: string;
  firstname?: string;
  /** In the server's format. */
  phone?: string;
  /** The ids of the selected activities. They are only kept in the wizard, so that the next user doesn't see them. */
  pickedIds?: readonly number[];
};

export type StepProps = {
  answers: Answers;
  back: () => void;
  navigation: Navigation;
  next: (answers?: Answers & { validLocation?: boolean }) => void;
  /** Saves answers without leaving the step. */
  updateAnswers: (answers: Answers) => void;
  notificationStatus?: PermissionStatus;
};

export const STEP_INDEXES = {
  location: 3,
  noPartners: 4,
  activities: 5,
  notifications: 6,
  complete: 7,
} as const;

/** The storage key for the last step that the user has reached. */
const PROGRESS_KEY = "@Onboarding:screen";

type StoredStep = (typeof ONBOARDING_SCREENS)[keyof typeof ONBOARDING_SCREENS];

/** Stores that the user has reached this step. */
export const useSaveProgress = (step: StoredStep): void => {
  useEffect(() => {
    AsyncStorage.setItem(PROGRESS_KEY, step).catch(crashReports.report);
  }, [step]);
};

export const clearProgress = (): Promise<void> => AsyncStorage.removeItem(PROGRESS_KEY);

/** Returns the step at which the user continues. Without an account, they start from the beginning. */
export const findInitialStep = async (isSignedIn: boolean): Promise<number> => {
  const stored = isSignedIn ? await AsyncStorage.getItem(PROGRESS_KEY).catch(() => null) : null;
  if (!stored) return 0;
  return stored === ONBOARDING_SCREENS.FAV_ACT ? STEP_INDEXES.activities : STEP_INDEXES.location;
};

/** Skips the step about missing partner venues if there are some near the user's home. */
export const getNextStep = (stepIndex: number, hasPartners: boolean): number =>
  stepIndex + 1 === STEP_INDEXES.noPartners && hasPartners ? STEP_INDEXES.activities : stepIndex + 1;

export const getPreviousStep = (stepIndex: number, hasPartners: boolean): number =>
  stepIndex - 1 === STEP_INDEXES.noPartners && hasPartners ? STEP_INDEXES.location : stepIndex - 1;

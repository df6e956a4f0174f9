import { crashReports, type PermissionStatus } from "@quorvale/device";
import { ONBOARDING_SCREENS } from "@quorvale/native-components/src/constants";
import type { Navigation } from "@quorvale/native-components/src/utilities/navigation";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { useEffect } from "react";

/** The user's answers so far, which later steps need. */
export type Answers = {
  code?: string;
  firstname?: string;
  /** The phone number in the server's format. */
  phone?: string;
  /**
   * The ids of the selected activities. They are discarded when the sign-up closes, so that the next user
   * doesn't see them.
   */
  pickedIds?: readonly number[];
};

export type StepProps = {
  answers: Answers;
  back: () => void;
  navigation: Navigation;
  next: (answers?: Answers & { validLocation?: boolean }) => void;
  /** Updates some answers without leaving the step. */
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

/**
 * Returns the index of the step at which the user continues. Users without an account start at the first
 * step.
 */
export const findInitialStepIndex = async (isSignedIn: boolean): Promise<number> => {
  const stored = isSignedIn ? await AsyncStorage.getItem(PROGRESS_KEY).catch(() => null) : null;
  if (!stored) return 0;
  return stored === ONBOARDING_SCREENS.FAV_ACT ? STEP_INDEXES.activities : STEP_INDEXES.location;
};

/**
 * Returns the index of the next step. The step `noPartners` is skipped if there are partner venues near the
 * user's home.
 */
export const getNextStepIndex = (stepIndex: number, hasPartners: boolean): number =>
  stepIndex + 1 === STEP_INDEXES.noPartners && hasPartners ? STEP_INDEXES.activities : stepIndex + 1;

export const getPreviousStepIndex = (stepIndex: number, hasPartners: boolean): number =>
  stepIndex - 1 === STEP_INDEXES.noPartners && hasPartners ? STEP_INDEXES.location : stepIndex - 1;

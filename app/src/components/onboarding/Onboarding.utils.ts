import { crashReports, type PermissionStatus } from "@quorvale/device";
import { ONBOARDING_SCREENS } from "@quorvale/native-components/src/constants";
import type { Navigation } from "@quorvale/native-components/src/utilities/navigation";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { useEffect } from "react";

/** What the steps learn from the person, for those after them. */
export type Answers = {
  code?: string;
  firstname?: string;
  /** As the server writes it. */
  phone?: string;
  /** The chosen activities. They stay in this wizard, where the next person doesn't find them. */
  pickedIds?: readonly number[];
};

export type StepProps = {
  answers: Answers;
  back: () => void;
  navigation: Navigation;
  next: (answers?: Answers & { validLocation?: boolean }) => void;
  /** Changes an answer without leaving the step. */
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

/** Where the phone remembers how far the person has come. */
const PROGRESS_KEY = "@Onboarding:screen";

type StoredStep = (typeof ONBOARDING_SCREENS)[keyof typeof ONBOARDING_SCREENS];

/** Remembers that the step was reached. */
export const useSaveProgress = (step: StoredStep): void => {
  useEffect(() => {
    AsyncStorage.setItem(PROGRESS_KEY, step).catch(crashReports.report);
  }, [step]);
};

export const clearProgress = (): Promise<void> => AsyncStorage.removeItem(PROGRESS_KEY);

/** The place to go on from. Without an account the person has to begin anew. */
export const findInitialStep = async (isSignedIn: boolean): Promise<number> => {
  const stored = isSignedIn ? await AsyncStorage.getItem(PROGRESS_KEY).catch(() => null) : null;
  if (!stored) return 0;
  return stored === ONBOARDING_SCREENS.FAV_ACT ? STEP_INDEXES.activities : STEP_INDEXES.location;
};

/** The notice that there are no partners is for a home that has none around. */
export const getNextStep = (stepIndex: number, hasPartners: boolean): number =>
  stepIndex + 1 === STEP_INDEXES.noPartners && hasPartners ? STEP_INDEXES.activities : stepIndex + 1;

export const getPreviousStep = (stepIndex: number, hasPartners: boolean): number =>
  stepIndex - 1 === STEP_INDEXES.noPartners && hasPartners ? STEP_INDEXES.location : stepIndex - 1;

import { skipToken, useApolloClient, useQuery } from "@apollo/client/react";
import { crashReports } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { useEffect, useState } from "react";
import { REFERRED_INSTRUCTOR_KEY } from "../../constants";
import { type Navigation, setParams } from "../../utilities/navigation";
import { isWeb } from "../../utilities/platform";
import { instructorByUrlSlugQuery } from "./Subscription.operations";

/** Returns the URL slug of the instructor whose profile link was last opened on this phone. */
const readReferringInstructorSlug = async (): Promise<string | null> => {
  try {
    return isWeb ? null : await AsyncStorage.getItem(REFERRED_INSTRUCTOR_KEY);
  } catch (error) {
    crashReports.report(error);
    return null;
  }
};

/**
 * Finds the instructor who is credited for the plan. This is the one whom the member has picked, or whose
 * link opened this screen. Otherwise, it is the instructor whose profile link was last opened on this phone.
 * If the member removes the instructor, nobody is credited until they pick another one.
 */
export const useReferral = ({
  navigation,
  urlSlug: chosenSlug,
}: {
  navigation: Navigation;
  urlSlug?: string | null;
}) => {
  const client = useApolloClient();
  const [storedSlugPromise] = useState(readReferringInstructorSlug);
  const [storedSlug, setStoredSlug] = useState<string | null>(null);
  const [isCleared, setIsCleared] = useState(false);
  useEffect(() => void storedSlugPromise.then(setStoredSlug), [storedSlugPromise]);
  const getReferrerSlug = (stored: string | null) => chosenSlug || (isCleared ? null : stored);
  const getQueryOptions = (urlSlug: string) => ({ variables: { input: { urlSlug } } });
  const urlSlug = getReferrerSlug(storedSlug);
  const { data } = useQuery(instructorByUrlSlugQuery, urlSlug ? getQueryOptions(urlSlug) : skipToken);

  return {
    clearInstructor: () => {
      setParams({ navigation, params: { urlSlug: undefined } });
      setIsCleared(true);
    },
    /** Returns the id of the credited instructor. Waits for the instructor if they are still loading. */
    findInstructorId: async (): Promise<number | undefined> => {
      const slug = getReferrerSlug(await storedSlugPromise);
      if (!slug) return undefined;
      const result = await client.query({ ...getQueryOptions(slug), query: instructorByUrlSlugQuery });
      return result.data?.instructorByUrlSlug?.id;
    },
    instructor: (urlSlug && data?.instructorByUrlSlug) || undefined,
  };
};

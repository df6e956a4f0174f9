import { skipToken, useApolloClient, useQuery } from "@apollo/client/react";
import { crashReports } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { useEffect, useState } from "react";
import { REFERRED_INSTRUCTOR_KEY } from "../../constants";
import { generateSetParamByValue, type Navigation } from "../../utilities/navigation";
import { isWeb } from "../../utilities/platform";
import { instructorByUrlSlugQuery } from "./Subscription.operations";

/** The instructor whose profile link was opened last on this phone. */
const readReferredInstructorSlug = async (): Promise<string | null> => {
  try {
    return isWeb ? null : await AsyncStorage.getItem(REFERRED_INSTRUCTOR_KEY);
  } catch (error) {
    crashReports.report(error);
    return null;
  }
};

/**
 * The instructor who is credited for the plan: the one whom the link named or the member has picked, or else the stored
 * one. Once cleared, nobody is until another is picked.
 */
export const useReferral = ({
  navigation,
  urlSlug: chosenSlug,
}: {
  navigation: Navigation;
  urlSlug?: string | null;
}) => {
  const client = useApolloClient();
  const [storedSlugPromise] = useState(readReferredInstructorSlug);
  const [storedSlug, setStoredSlug] = useState<string | null>(null);
  const [isCleared, setIsCleared] = useState(false);
  useEffect(() => void storedSlugPromise.then(setStoredSlug), [storedSlugPromise]);
  const getSlug = (stored: string | null) => chosenSlug || (isCleared ? null : stored);
  const getOptions = (urlSlug: string) => ({ variables: { input: { urlSlug } } });
  const urlSlug = getSlug(storedSlug);
  const { data } = useQuery(instructorByUrlSlugQuery, urlSlug ? getOptions(urlSlug) : skipToken);

  return {
    clearInstructor: () => {
      generateSetParamByValue({ navigation, param: "urlSlug" })(undefined);
      setIsCleared(true);
    },
    /** Waits for whoever is still being looked up. */
    findInstructorId: async (): Promise<number | undefined> => {
      const slug = getSlug(await storedSlugPromise);
      if (!slug) return undefined;
      const result = await client.query({ ...getOptions(slug), query: instructorByUrlSlugQuery });
      return result.data?.instructorByUrlSlug?.id;
    },
    instructor: (urlSlug && data?.instructorByUrlSlug) || undefined,
  };
};

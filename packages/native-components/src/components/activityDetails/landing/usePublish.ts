import type { ErrorLike } from "@apollo/client";
import { crashReports } from "@quorvale/device";
import { graphql, SessionEnded, useAskServer, useSendMutation } from "../../../graphql";
import { useOnePress } from "../../../hooks/useOnePress";
import { waitBriefly } from "../../../utilities/lostAnswers";
import { checkinFields, unpublishedVisits, type Visit } from "../ActivityDetails.operations";
import { tellRefusal } from "../hooks/tellRefusal";
import { usePrivacy } from "../hooks/usePrivacy";
import { useSendChange } from "../hooks/useSendChange";
import { askForRating } from "./askForRating";

const publishCheckinMutation = graphql(`
  mutation publishCheckin($input: PublishCheckinInput!) {
    publishCheckin(input: $input) { ${checkinFields} }
  }
`);

const askToTryAgain = (error: ErrorLike) =>
  new Promise<boolean>((resolve) =>
    tellRefusal(error, "Your activity", [
      { onPress: () => resolve(false), style: "cancel", text: "Not Now" },
      { onPress: () => resolve(true), text: "Try Again" },
    ]),
  );

type Options = {
  onPutOff: () => void;
  visit: Visit;
  /** Hands back why the latest change of the tagged people failed, of which the member has been told. */
  waitForTags: () => Promise<ErrorLike | undefined>;
};

/** Publishes the visit: to others as well, or only for the member, as it is when the window is closed. */
export const usePublish = ({ onPutOff, visit, waitForTags }: Options) => {
  const [isPrivate, setIsPrivate, waitForPrivacy] = usePrivacy(visit);
  const [publishVisit] = useSendMutation(publishCheckinMutation);
  const askServer = useAskServer();
  const sendChange = useSendChange(visit.id);
  const findIsPublished = async () => {
    const answer = await waitBriefly(askServer(unpublishedVisits.query, unpublishedVisits.variables));
    return answer?.checkinsFeed?.checkins?.every(({ id }) => id !== visit.id) ?? false;
  };
  const publishOnce = () =>
    sendChange(
      () => publishVisit({ input: { id: visit.id } }),
      (unpublished) => !unpublished,
    );
  const [publish, isPublishing] = useOnePress(async (isClosing: boolean) => {
    // Nobody is named whom the member has just taken off the list.
    if (await waitForTags()) return;
    const shouldBePrivate = isClosing || isPrivate;
    const attempt = async () => {
      // What was published on another device meanwhile stays as it is there.
      if (await findIsPublished()) return undefined;
      if (isClosing || shouldBePrivate !== (visit.isPrivate ?? false)) setIsPrivate(shouldBePrivate);
      // What the server doesn't keep private yet must not be published.
      return (await waitForPrivacy()) ?? (await publishOnce()).error;
    };
    for (let error = await attempt(); error; error = await attempt()) {
      if (error instanceof SessionEnded) return;
      if (!(await askToTryAgain(error))) return onPutOff();
    }
    await askForRating().catch(crashReports.report);
  });
  return { isPrivate, isPublishing, publish };
};

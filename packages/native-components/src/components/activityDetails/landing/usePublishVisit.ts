import type { ErrorLike } from "@apollo/client";
import { crashReports } from "@quorvale/device";
import { graphql, SessionEndedError, useSendMutation, useServerQuery } from "../../../graphql";
import { useExclusiveAction } from "../../../hooks/useExclusiveAction";
import { withTimeout } from "../../../utilities/unconfirmedRequests";
import { checkinFields, unpublishedVisitsQueryOptions, type Visit } from "../ActivityDetails.operations";
import { showSaveError } from "../hooks/showSaveError";
import { usePrivacy } from "../hooks/usePrivacy";
import { useSendVisitChange } from "../hooks/useSendVisitChange";
import { promptForRating } from "./promptForRating";

const publishCheckinMutation = graphql(`
  mutation publishCheckin($input: PublishCheckinInput!) {
    publishCheckin(input: $input) { ${checkinFields} }
  }
`);

/** Makes a visit private when the modal closes. The visibility step has a mutation of its own. */
const hideClosedVisitMutation = graphql(`
  mutation ActivityDetail_updateCheckinPrivacy($input: UpdateCheckinPrivacyInput!) {
    updateCheckinPrivacy(input: $input) { id isPrivate }
  }
`);

const confirmRetry = (error: ErrorLike) =>
  new Promise<boolean>((resolve) =>
    showSaveError(error, "Your activity wasn’t saved", [
      { onPress: () => resolve(false), style: "cancel", text: "Not Now" },
      { onPress: () => resolve(true), text: "Try Again" },
    ]),
  );

type Options = {
  onPostpone: () => void;
  visit: Visit;
  /**
   * Waits until the tagged people are saved. Resolves with an error if saving failed. The member has already
   * seen that error.
   */
  waitForTags: () => Promise<ErrorLike | undefined>;
};

/**
 * Returns a function that publishes the visit. Closing the modal also publishes the visit, but then only the
 * member can see it.
 */
export const usePublishVisit = ({ onPostpone, visit, waitForTags }: Options) => {
  const [isPrivate, setIsPrivate, waitForPrivacy] = usePrivacy(visit, hideClosedVisitMutation);
  const [publishVisit] = useSendMutation(publishCheckinMutation);
  const queryServer = useServerQuery();
  const sendChange = useSendVisitChange(visit.id);
  const checkIsPublished = async () => {
    const data = await withTimeout(
      queryServer(unpublishedVisitsQueryOptions.query, unpublishedVisitsQueryOptions.variables),
    );
    return data?.checkinsFeed?.checkins?.every(({ id }) => id !== visit.id) ?? false;
  };
  const publishAndVerify = () =>
    sendChange(
      () => publishVisit({ input: { id: visit.id } }),
      (unpublished) => !unpublished,
    );
  const [publish, isPublishing] = useExclusiveAction(async (isClosing: boolean) => {
    // Don't publish the visit if the tags couldn't be saved. A person whom the member has removed might still
    // be tagged.
    if (await waitForTags()) return;
    const shouldBePrivate = isClosing || isPrivate;
    const tryToPublish = async () => {
      // Leave the visit as it is if it has already been published on another device.
      if (await checkIsPublished()) return undefined;
      if (isClosing || shouldBePrivate !== (visit.isPrivate ?? false)) setIsPrivate(shouldBePrivate);
      // Publish only after the server has saved the privacy setting. Otherwise others could see a private
      // visit.
      return (await waitForPrivacy()) ?? (await publishAndVerify()).error;
    };
    for (let error = await tryToPublish(); error; error = await tryToPublish()) {
      if (error instanceof SessionEndedError) return;
      if (!(await confirmRetry(error))) return onPostpone();
    }
    await promptForRating().catch(crashReports.report);
  });
  return { isPrivate, isPublishing, publish };
};

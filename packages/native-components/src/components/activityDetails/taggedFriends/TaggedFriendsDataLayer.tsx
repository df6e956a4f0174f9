import { useQuery } from "@apollo/client/react";
import { useSelectedPeople } from "@quorvale/hooks";
import { useState } from "react";
import { graphql } from "../../../graphql";
import { useRetainedData } from "../../../hooks/useRetainedData";
import type { FriendPerson } from "../../friend";
import { useSaveAndGoBack } from "../hooks/useSaveAndGoBack";
import { useTaggedUsers } from "../hooks/useTaggedUsers";
import { type SubStepProps, useStepBackHandler } from "../steps";
import { TaggedFriends } from "./TaggedFriends";

const usersFeedQuery = graphql(`
  query usersFeed($input: UsersFeedInput!) {
    usersFeed(input: $input) { users { id firstname lastname photo } }
  }
`);

const MIN_SEARCH_LENGTH = 3;

export const TaggedFriendsDataLayer = ({ backHandlerRef, setScreen, visit }: SubStepProps) => {
  const { setTagged, tagged, waitForSave } = useTaggedUsers(visit);
  const [taggedFriends, { setToggle }] = useSelectedPeople<FriendPerson>(tagged);
  const [search, setSearch] = useState("");
  const searched = search.length < MIN_SEARCH_LENGTH ? null : search;
  const { data, loading } = useQuery(usersFeedQuery, {
    fetchPolicy: "network-only",
    variables: { input: { first: 100, search: searched, showFriendsOnly: true } },
  });
  const friends = useRetainedData(data?.usersFeed?.users, { filters: searched ?? "", loading });
  const [save, isSaving] = useSaveAndGoBack(setScreen, () => {
    setTagged(taggedFriends);
    return waitForSave();
  });
  useStepBackHandler(backHandlerRef, save);
  return (
    <TaggedFriends
      friends={friends}
      isSaving={isSaving}
      onBack={save}
      onChangeSearch={setSearch}
      onSelectUser={setToggle}
      search={search}
      taggedFriends={taggedFriends}
    />
  );
};

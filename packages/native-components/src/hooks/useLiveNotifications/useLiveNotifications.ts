import type { ObservableQuery, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useEffect } from "react";
import { graphql } from "../../graphql";
import {
  applyNotificationEvent,
  type NotificationEvent,
  type NotificationsFeed,
} from "./useLiveNotifications.utils";

const removeNotificationSubscription = graphql(`
  subscription {
    removeNotification { id }
  }
`);

type Options<Row extends { id: number }, Variables extends OperationVariables> = {
  isSignedIn?: boolean;
  /** The subscription to new notifications. It has to select the same fields as the list. */
  newNotificationSubscription: TypedDocumentNode<{ newNotification: Row | null }, Record<string, never>>;
  /** The query that loads the list. */
  observable: ObservableQuery<NotificationsFeed<Row>, Variables>;
};

/**
 * Keeps a list of notifications up to date: adds new notifications, and removes those that the server has
 * withdrawn.
 */
export const useLiveNotifications = <Row extends { id: number }, Variables extends OperationVariables>({
  isSignedIn = true,
  newNotificationSubscription,
  observable,
}: Options<Row, Variables>): void => {
  useEffect(() => {
    if (!isSignedIn) return;
    const documents: TypedDocumentNode<NotificationEvent<Row>, Record<string, never>>[] = [
      newNotificationSubscription,
      removeNotificationSubscription,
    ];
    const context = { catchUp: () => observable.refetch() };
    const unsubscribers = documents.map((document) =>
      observable.subscribeToMore({
        context,
        document,
        updateQuery: (_, { complete, previousData, subscriptionData }) => {
          // Requests the list again if it is loading right now. The response may be older than this event.
          if (observable.getCurrentResult().loading) void observable.refetch();
          return complete ? applyNotificationEvent(previousData, subscriptionData.data) : undefined;
        },
      }),
    );
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe();
    };
  }, [isSignedIn, newNotificationSubscription, observable]);
};

/*
 * Serves the legacy endpoints for a member's profile, home location and favorite activities. Apart
 * from the plain list of activities, each route needs a signed-in user and changes or returns only
 * that user's data. Updates go to the `users` table, and responses are reshaped to the field names
 * that the legacy endpoints use.
 */
import type { FastifyInstance, FastifyRequest } from "fastify";
import type { HomeLocation } from "../../areas/accounts/records.ts";
import { parseNames } from "../../areas/accounts/rules.ts";
import { findPlan } from "../../areas/plans/rules.ts";
import type { Tables } from "../../backend/backend.ts";
import { storePhoto } from "../../backend/photos.ts";
import type { StripePlan } from "../../schema.generated.ts";
import { createBodySchema, requireUser } from "./requests.ts";

/** The names that the legacy endpoints use for plans that are no longer sold. */
const legacyPlanIds: Partial<Record<StripePlan, string>> = {
  ROOKIE: "ROOKIE_DYNAMIC",
  PRO: "PRO_DYNAMIC",
  ALL_STAR: "ALLSTAR_DYNAMIC",
};

/**
 * Translates the user to the legacy format, where the email serves as the username. The plan PRO
 * is sent as "PRO_DYNAMIC". A plan without an entry in `legacyPlanIds` gives undefined, which JSON
 * leaves out.
 */
const getUserProfile = (request: FastifyRequest) => {
  const { id, email, firstname, lastname, registeredTime, isPrivate } = requireUser(request);
  const plan = findPlan(request.backend.db, id);
  return {
    id,
    firstname,
    lastname,
    isPrivate,
    username: email,
    registerdate: registeredTime,
    stripePlanId: plan && legacyPlanIds[plan.plan],
    stripestatus: plan?.status,
  };
};

/**
 * Keeps the order of the ids, and throws if one of them doesn't exist.
 */
const listActivities = (db: Tables, ids: number[]) =>
  ids.map((id) => db.activities.getOrThrow(id)).map(({ id, name }) => ({ id, name }));

/**
 * Fields that are missing or null keep their current values.
 */
type ProfileRequest = {
  Body: {
    firstname?: string | null;
    lastname?: string | null;
    isPrivate?: boolean | null;
    image?: string | null;
  };
};
type LocationRequest = { Body: Omit<HomeLocation, "id"> };
type PreferencesRequest = { Body: { preferences: number[] } };

export const serveProfile = async (app: FastifyInstance) => {
  app.get("/me", getUserProfile);

  /**
   * The app also sends data for push notifications. The sandbox ignores it, because it sends no push
   * notifications.
   */
  app.put<ProfileRequest>(
    "/me",
    createBodySchema({}, { firstname: "string", lastname: "string", isPrivate: "boolean", image: "string" }),
    (request) => {
      const { backend, body } = request;
      const { id, ...user } = requireUser(request);
      // Runs before the photo is stored, so an error in the names leaves no photo behind.
      const names = parseNames({
        firstname: body.firstname ?? user.firstname,
        lastname: body.lastname ?? user.lastname,
      });
      // An empty string also keeps the current photo, unlike for the other fields, where only null
      // and undefined do.
      const photo = body.image ? storePhoto(backend, body.image) : user.photo;
      const isPrivate = body.isPrivate ?? user.isPrivate;
      const updatedUser = backend.db.users.update(id, { ...names, photo, isPrivate });
      // Only a real change is published. Sending the current value again triggers no event.
      if (isPrivate !== user.isPrivate) backend.publish("userPrivacyUpdated", updatedUser);
      return getUserProfile(request);
    },
  );

  app.put<LocationRequest>(
    "/set_location",
    createBodySchema({}, { city: "string", state: "string", latitude: "number", longitude: "number" }),
    (request) => {
      const { id } = requireUser(request);
      // Replaces the whole location. A field that isn't sent becomes null, so sending just a city
      // clears the stored coordinates.
      const { city = null, state = null, latitude = null, longitude = null } = request.body;
      const location = { id, city, state, latitude, longitude };
      request.backend.db.users.update(id, { location });
      return location;
    },
  );

  // Works without signing in, and returns every activity.
  app.get("/activities", ({ backend: { db } }) =>
    listActivities(
      db,
      db.activities.all().map(({ id }) => id),
    ),
  );

  app.get("/preferences_fav", (request) =>
    listActivities(request.backend.db, requireUser(request).quickPickIds),
  );

  // This schema is written out because `createBodySchema` can't describe arrays.
  const preferences = { type: "array", items: { type: "integer" } };
  const preferencesBodySchema = {
    schema: { body: { type: "object", properties: { preferences }, required: ["preferences"] } },
  };
  app.post<PreferencesRequest>("/preferences", preferencesBodySchema, (request) => {
    const { db } = request.backend;
    const { id } = requireUser(request);
    // Removes duplicates and keeps the first position of each id, so [3, 1, 3] becomes [3, 1]. An
    // empty list clears the favorites.
    const quickPickIds = [...new Set(request.body.preferences)];
    // Must run before the update: it throws for unknown ids, so they never get stored.
    const favorites = listActivities(db, quickPickIds);
    db.users.update(id, { quickPickIds });
    return favorites;
  });
};

import type { FastifyInstance, FastifyRequest } from "fastify";
import type { HomeLocation } from "../../areas/accounts/records.ts";
import { readNames } from "../../areas/accounts/rules.ts";
import { findPlan } from "../../areas/plans/rules.ts";
import type { StripePlan } from "../../schema.generated.ts";
import { storePhoto } from "../../world/photos.ts";
import type { Tables } from "../../world/world.ts";
import { needCaller, takes } from "./requests.ts";

/** What these endpoints call the plans that are no longer sold. */
const olderPlanIds: Partial<Record<StripePlan, string>> = {
  ROOKIE: "ROOKIE_DYNAMIC",
  PRO: "PRO_DYNAMIC",
  ALL_STAR: "ALLSTAR_DYNAMIC",
};

const describeCaller = (request: FastifyRequest) => {
  const { id, email, firstname, lastname, registeredTime, isPrivate } = needCaller(request);
  const plan = findPlan(request.world.db, id);
  return {
    id,
    firstname,
    lastname,
    isPrivate,
    username: email,
    registerdate: registeredTime,
    stripePlanId: plan && olderPlanIds[plan.plan],
    stripestatus: plan?.status,
  };
};

const listActivities = (db: Tables, ids: number[]) =>
  ids.map((id) => db.activities.need(id)).map(({ id, name }) => ({ id, name }));

type Profile = {
  Body: {
    firstname?: string | null;
    lastname?: string | null;
    isPrivate?: boolean | null;
    image?: string | null;
  };
};
type Place = { Body: Omit<HomeLocation, "id"> };
type Preferences = { Body: { preferences: number[] } };

export const serveProfile = async (app: FastifyInstance) => {
  app.get("/me", describeCaller);

  /** The app also sends what phone it runs on; no push messages leave the sandbox, so that is not kept. */
  app.put<Profile>(
    "/me",
    takes({}, { firstname: "string", lastname: "string", isPrivate: "boolean", image: "string" }),
    (request) => {
      const { world, body } = request;
      const { id, ...user } = needCaller(request);
      const names = readNames({
        firstname: body.firstname ?? user.firstname,
        lastname: body.lastname ?? user.lastname,
      });
      const photo = body.image ? storePhoto(world, body.image) : user.photo;
      const isPrivate = body.isPrivate ?? user.isPrivate;
      const changed = world.db.users.update(id, { ...names, photo, isPrivate });
      if (isPrivate !== user.isPrivate) world.publish("userPrivacyUpdated", changed);
      return describeCaller(request);
    },
  );

  app.put<Place>(
    "/set_location",
    takes({}, { city: "string", state: "string", latitude: "number", longitude: "number" }),
    (request) => {
      const { id } = needCaller(request);
      const { city = null, state = null, latitude = null, longitude = null } = request.body;
      const location = { id, city, state, latitude, longitude };
      request.world.db.users.update(id, { location });
      return location;
    },
  );

  app.get("/activities", ({ world: { db } }) =>
    listActivities(
      db,
      db.activities.all().map(({ id }) => id),
    ),
  );

  app.get("/preferences_fav", (request) =>
    listActivities(request.world.db, needCaller(request).quickPickIds),
  );

  const preferences = { type: "array", items: { type: "integer" } };
  const takesPreferences = {
    schema: { body: { type: "object", properties: { preferences }, required: ["preferences"] } },
  };
  app.post<Preferences>("/preferences", takesPreferences, (request) => {
    const { db } = request.world;
    const { id } = needCaller(request);
    const quickPickIds = [...new Set(request.body.preferences)];
    const favourites = listActivities(db, quickPickIds);
    db.users.update(id, { quickPickIds });
    return favourites;
  });
};

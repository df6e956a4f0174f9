import { type Context, requireViewer } from "../../backend/context.ts";
import { storePhoto } from "../../backend/photos.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import type { Resolvers } from "../../schema.generated.ts";
import { doesNameMatch, maxNameLength } from "../accounts/rules.ts";

const setAccountPrivacy = (context: Context, isPrivate: boolean) => {
  const user = context.db.users.update(requireViewer(context).id, { isPrivate });
  context.backend.publish("userPrivacyUpdated", user);
  return user;
};

export const resolvers: Resolvers = {
  Query: {
    citiesWithoutGyms: (_, { input: { search } }, { db }) =>
      db.cities.all().filter(({ city, state }) => doesNameMatch(`${city}, ${state}`, search)),
  },

  Mutation: {
    updateUserName(_, { input }, context) {
      const firstname = input.firstname?.trim() || rejectRequest("firstname is required");
      const lastname = input.lastname?.trim() || rejectRequest("lastname is required");
      if (firstname.length > maxNameLength || lastname.length > maxNameLength) {
        rejectRequest(`firstname and lastname cannot be longer than ${maxNameLength} characters`);
      }
      return context.db.users.update(requireViewer(context).id, { firstname, lastname });
    },
    updateUserLocation(_, { input }, context) {
      const { id } = requireViewer(context);
      const { city = null, state = null, lat: latitude = null, long: longitude = null } = input;
      return context.db.users.update(id, { location: { id, city, state, latitude, longitude } });
    },
    uploadUserPhoto(_, { input }, context) {
      const { id } = requireViewer(context);
      return context.db.users.update(id, { photo: storePhoto(context.backend, input.photo) });
    },
    markAccountAsPrivate: (_, _args, context) => setAccountPrivacy(context, true),
    markAccountAsPublic: (_, _args, context) => setAccountPrivacy(context, false),
    suggestInstructor(_, { input }, context) {
      const { instagramUsername = null, phoneNumber = null, additionalInformation = null, ...names } = input;
      const { id: userId } = requireViewer(context);
      return context.db.instructorSuggestions.insert({
        ...names,
        userId,
        instagramUsername,
        phoneNumber,
        additionalInformation,
      });
    },
  },
};

import { get, post, put, RestError, remove, sendRequest } from "./request";
import { getBodyMessage, withReadableError } from "./withReadableError";

type Id = number;
type Value = boolean | number | string | null;

/** The fields of a search or a form. `legacyApi` defines their exact types. */
type Fields = { readonly [name: string]: Value | undefined };

type Review = { checkInId: Id; rating: number; comments: string; image: string | null };

type UploadedContact = { phone: string; firstname: string; lastname: string };

/**
 * Further endpoints of the server. No screen of the app uses them, but `legacyApi` still offers most of them.
 */
export const legacyEndpoints = {
  getCoupon: (coupon: string) => get("/coupon", { coupon }),
  subscribe: (card: string, coupon: string | null, planId: string, people: Value) =>
    post("/subscription", { card, coupon, planId, people }),
  subscribeDynamicPlan: (card: string, planId: string, coupon: string | null, isTrial: boolean) =>
    post("/v2/subscription", { card, planId, coupon, isTrial }),
  getPlan: () => get("/subscription"),
  updateSubscription: (planId: string) => put("/subscription", { planId }),
  cancelSubscription: () => remove("/subscription"),
  updatePayment: (token: string) => put("/payment", { token }),

  removeDependent: (id: Id) => remove("/dependent", { id }),
  addDependent: (firstname: string, lastname: string, username: string) =>
    post("/dependent", { firstname, lastname, username }),

  getGym: (id: Id) => get("/gym", { id }),
  getGyms: ({ lat, long, activitiesSelected: activities, ...filters }: Fields) =>
    get("/v2/gyms", { ...filters, activities, ...(lat && long ? { lat, long } : {}) }),
  favVenue: (gymId: Id) => post("/gyms/favorite", { gymId }),
  unfavVenue: (gymId: Id) => remove("/gyms/favorite", { gymId }),
  checkAvailableLoc: (state: string) => post<boolean>("/geo_locations/check_availability", { state }),

  getCheckinGym: (lat: number, long: number, id: Id) => get("/v2/checkin_gym", { lat, long, id }),
  canCheckIn: () => get("/checkin_possible"),
  checkin: (gymId: Id, peopleUnder: Id[] | null, buddyPassId: Id | null, classId: Id | null) =>
    sendRequest("POST", "/v2/checkin", {
      gym_id: gymId,
      people_under: peopleUnder,
      buddy_pass_id: buddyPassId,
      classId,
    }),
  editCheckin: (checkinId: Id, description: string | null = null) =>
    put("/checkin", { description, checkin_id: checkinId }),
  getRemainingVisits: (gymId: Id) => get<{ remaining: number }>("/remaining_visits", { gym_id: gymId }),
  newReview: ({ checkInId, ...review }: Review) => post("/review", { check_in_id: checkInId, ...review }),

  getFeed: (isUserFeed?: boolean) => get("/feed", { user_feed: Boolean(isUserFeed) }),
  likeCheckin: (postId: Id) => post("/like_checkin", { post_id: postId }),
  unlikeCheckin: (likeId: Id) => remove("/like_checkin", { like_id: likeId }),

  showClass: (id: Id) => get(`/classes/${id}`),
  getClasses: ({ latitude: lat, longitude: long, search: q, ...filters }: Fields) =>
    get("/v4/classes", { ...filters, lat, long, q }),
  createEvent: (event: Fields) => post<{ id: Id }>("/classes", event),
  getPlaylist: ({ latitude: lat, longitude: long }: Fields) => get("/playlist", { lat, long }),
  /** If the server rejects the request, the error is returned instead of thrown. */
  addToPlaylist: (classid: Id, time: number | null) =>
    post("/playlist", { classid, time }).catch((error: unknown) => {
      if (error instanceof RestError) return { error: error.body };
      throw error;
    }),
  removeFromPlaylist: (classid: Id) => remove("/playlist", { classid }),

  registerWithFacebook: (accessToken: string) =>
    withReadableError(post("/register/facebook", { access_token: accessToken }), getBodyMessage),
  loginWithFacebook: (accessToken: string) =>
    withReadableError(post("/login/facebook", { access_token: accessToken }), getBodyMessage),
  postPasswordResetRequest: (email: string) =>
    post(`/password/reset_request?${new URLSearchParams({ email })}`),
  getReferralCode: () => get("/referral_code"),

  postContacts: async (contacts: UploadedContact[]): Promise<void> => {
    await post("/contacts", { contacts });
  },
  getContactsCount: (numbers: string[]) =>
    post<{ phone: string; contactCount: number }[]>("/GET/contacts/count", { numbers }),
  getContactsOnQuorvale: (numbers: string[]) => post("/GET/contacts/on_quorvale", { numbers }),
  sendInvite: (invite: Fields) => post("/invite", invite),
  acceptInvite: ({ inviteId }: { inviteId: Id }) => post(`/invite/${inviteId}/accept`, { inviteId }),
  rejectInvite: ({ inviteId }: { inviteId: Id }) => post(`/invite/${inviteId}/reject`, { inviteId }),

  newGroup: (name: string) => post("/groups", { name }),
  getGroups: () => get("/groups"),
  addGroupMember: ({ groupId, userId }: { groupId: Id; userId: Id }) =>
    post(`/groups/${groupId}/member`, { user_id: userId }),
  removeGroupMember: ({ groupId, userId }: { groupId: Id; userId: Id }) =>
    remove(`/groups/${groupId}/member`, { user_id: userId }),
  changeGroupName: ({ groupId, name }: { groupId: Id; name: string }) =>
    put("/groups", { group_id: groupId, name }),
  leaveGroup: ({ groupId }: { groupId: Id }) => remove(`/groups/${groupId}/leave`),
  deleteGroup: ({ groupId }: { groupId: Id }) => remove(`/groups/${groupId}/delete`),

  sentBuddyPass: ({ since }: { since: number | null }) => get("/buddy_pass/sent", { since }),
  receivedBuddyPass: ({ isRedeemed }: { isRedeemed: boolean }) =>
    get("/buddy_pass/received", { is_redeemed: isRedeemed }),
  sendBuddyPass: ({ recipientPhone }: { recipientPhone: string }) =>
    post("/buddy_pass", { recipient_phone: recipientPhone }),
  remainingBuddyPasses: () => get("/buddy_pass/remaining"),

  storeDurez: () => post("/tribes"),
  showDurez: (id: Id) => get(`/tribes/${id}`),
  joinDurez: (id: Id) => post(`/tribes/${id}/join`),
  leaveDurez: (id: Id) => remove(`/tribes/${id}/me`),
  acceptDurezInvite: (durezId: Id, userId: Id) => post("/tribes/invite/accept", { durezId, userId }),
};

import { restClient } from "../restClient";

type Subscription = { token: string; coupon: string | null; planId: string; people: number | null };

type Invitations = { numbers: string[]; classId: number; time: number; note: string };

/** Methods of `LegacyApi` that only call the REST client, sometimes under another name. */
export const forwarders = {
  requestPhoneCode: (number: string, isLogin = false) => restClient.requestPhoneCode(number, isLogin),
  phoneVerification: restClient.phoneVerification,
  softVerification: restClient.softVerification,
  createPasswordResetRequest: restClient.postPasswordResetRequest,
  getReferralCode: restClient.getReferralCode,
  addDependent: restClient.addDependent,
  removeDependent: restClient.removeDependent,

  getCoupon: restClient.getCoupon,
  getNextBillDate: restClient.getPlan,
  subscribe: ({ token, coupon, planId, people }: Subscription) =>
    restClient.subscribe(token, coupon, planId, people),
  subscribeDynamicPlan: restClient.subscribeDynamicPlan,
  changePlan: restClient.updateSubscription,
  cancelSubscription: restClient.cancelSubscription,
  updatePayment: restClient.updatePayment,

  getGym: restClient.getGym,
  favVenue: restClient.favVenue,
  unfavVenue: restClient.unfavVenue,
  showClass: restClient.showClass,

  canCheckIn: restClient.canCheckIn,
  checkin: (
    gymId: number,
    peopleUnder: number[] | null = null,
    buddyPassId: number | null = null,
    classId: number | null = null,
  ) => restClient.checkin(gymId, peopleUnder, buddyPassId, classId),
  addCheckinDescription: restClient.editCheckin,
  newReview: restClient.newReview,
  getFeed: restClient.getFeed,
  likePost: restClient.likeCheckin,
  unlikePost: restClient.unlikeCheckin,

  postContacts: restClient.postContacts,
  getContactsOnQuorvale: restClient.getContactsOnQuorvale,
  /** Sends an invitation to each phone number. */
  sendInvites: ({ numbers, ...invite }: Invitations): Promise<unknown[]> =>
    Promise.all(numbers.map((to) => restClient.sendInvite({ to, ...invite }))),
  acceptInvite: (inviteId: number) => restClient.acceptInvite({ inviteId }),
  rejectInvite: (inviteId: number) => restClient.rejectInvite({ inviteId }),

  newGroup: restClient.newGroup,
  getGroups: restClient.getGroups,
  addGroupMember: restClient.addGroupMember,
  removeGroupMember: restClient.removeGroupMember,
  changeGroupName: restClient.changeGroupName,
  leaveGroup: restClient.leaveGroup,
  deleteGroup: restClient.deleteGroup,

  sendBuddyPass: restClient.sendBuddyPass,
  sentBuddyPass: (since: number | null = null) => restClient.sentBuddyPass({ since }),
  receivedBuddyPass: (isRedeemed = false) => restClient.receivedBuddyPass({ isRedeemed }),
  remainingBuddyPasses: restClient.remainingBuddyPasses,

  createDurez: restClient.storeDurez,
  showDurez: restClient.showDurez,
  joinDurez: restClient.joinDurez,
  leaveDurez: async (id: number): Promise<void> => {
    await restClient.leaveDurez(id);
  },
  acceptDurezInvite: restClient.acceptDurezInvite,
};

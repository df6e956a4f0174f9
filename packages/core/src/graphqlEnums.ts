/** Enum values of the GraphQL API. The keys are the names that the app uses for them. */
export const GRAPHQL_ENUMS = {
  CHECKIN_PRIVACY: {
    everyone: "EVERYONE",
    friends: "FRIENDS",
    onlyMe: "ONLY_ME",
  },
  CLASS_SKILL_LEVELS: {
    "all levels": "ALL_LEVELS",
    beginner: "BEGINNER",
    intermediate: "INTERMEDIATE",
    expert: "EXPERT",
  },
  CLASS_OWNERS: {
    instructor: "INSTRUCTOR",
    venue: "VENUE",
  },
  CLASS_STATUSES: {
    after: "AFTER",
    before: "BEFORE",
    during: "DURING",
  },
  CLASS_TYPES: {
    class: "CLASS",
    event: "EVENT",
    open: "OPEN",
  },
  FEED_ITEM_REPORTED_STATUSES: {
    approved: "APPROVED",
    declined: "DECLINED",
    reported: "REPORTED",
  },
  FRIEND_REQUEST_STATUSES: {
    accepted: "ACCEPTED",
    cancelled: "CANCELLED",
    pending: "PENDING",
    declined: "DECLINED",
  },
  GYM_ACTIVITY_ORDER_BY_FIELD: {
    activityName: "ACTIVITY_NAME",
    checkinsTotal: "CHECKINS_TOTAL",
  },
  GYMS_ORDER_BY_FIELD: {
    name: "name",
  },
  INSTRUCTORS_FEED_ORDER_BY_FIELD: {
    approvedTime: "approvedTime",
    distance: "distance",
    subscribersTotal: "subscribersTotal",
    trending: "trending",
  },
  LIVE_STREAM_VIEW_STATUS: {
    left: "LEFT",
    waiting: "WAITING",
    watching: "WATCHING",
  },
  MINDBODY_ACTIVATION_LINK_RESPONSE: {
    success: "SUCCESS",
    error: "ERROR",
  },
  MINDBODY_STATUSES: {
    error: "ERROR",
    no_access: "NO_ACCESS",
    no_service: "NO_SERVICE",
    ok: "OK",
    updated: "UPDATED",
  },
  MUX_LIVE_STREAM_STATUS: {
    active: "ACTIVE",
    connected: "CONNECTED",
    disconnected: "DISCONNECTED",
    idle: "IDLE",
  },
  ORDER_BY_DIRECTION: {
    asc: "ASC",
    desc: "DESC",
  },
  PAYMENT_STATUSES: {
    active: "ACTIVE",
    inactive: "INACTIVE",
  },
  PAYOUT_ACCOUNT_TYPES: {
    bank_account: "BANK_ACCOUNT",
    card: "CARD",
  },
  PAYOUT_ACCOUNT_BANK_STATUSES: {
    new: "NEW",
    validated: "VALIDATED",
    verified: "VERIFIED",
    verification_failed: "VERIFICATION_FAILED",
    errored: "ERRORED",
  },
  PAYOUT_ACCOUNT_CARD_BRANDS: {
    "American Express": "AMERICAN_EXPRESS",
    "Diners Club": "DINERS_CLUB",
    Discover: "DISCOVER",
    JCB: "JCB",
    MasterCard: "MASTERCARD",
    UnionPay: "UNIONPAY",
    Visa: "VISA",
    Unknown: "UNKNOWN",
  },
  PAYOUT_ACCOUNT_CARD_FUNDINGS: {
    credit: "CREDIT",
    debit: "DEBIT",
    prepaid: "PREPAID",
    unknown: "UNKNOWN",
  },
  PAYOUT_ACCOUNT_COUNTRY_CODES: {
    canada: "CA",
    unitedStates: "US",
  },
  STRIPE_DATABASE_OBJECT_TYPES: {
    invoices: "INVOICES",
    prices: "PRICES",
    refunds: "REFUNDS",
    subscriptions: "SUBSCRIPTIONS",
  },
  STRIPE_PLANS: {
    all_star: "ALL_STAR",
    pro: "PRO",
    rookie: "ROOKIE",
    corporate: "CORPORATE",
    legacy: "LEGACY",
    virtual: "VIRTUAL",
    virtual_plus_venue: "VIRTUAL_PLUS_VENUE",
  },
  STRIPE_PRICE_TYPES: {
    one_time: "ONE_TIME",
    recurring: "RECURRING",
  },
  STRIPE_SUBSCRIPTION_STATUSES: {
    active: "active",
    canceled: "canceled",
    incomplete: "incomplete",
    incomplete_expired: "incomplete_expired",
    past_due: "past_due",
    trialing: "trialing",
    unpaid: "unpaid",
  },
  USERS_FEED_ORDER_BY_FIELD: {
    common_friends: "COMMON_FRIENDS",
    first_name: "FIRST_NAME",
    friends: "FRIENDS",
    last_name: "LAST_NAME",
    proximity: "PROXIMITY",
    subscribed_time: "SUBSCRIBED_TIME",
  },
} as const;

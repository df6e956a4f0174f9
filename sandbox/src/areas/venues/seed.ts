/*
 * Fills the demo database with venues and with reviews by their visitors. seedVenues stores the
 * amenities, reads their ids back, and combines the fixed lists below into one row per venue.
 * seedGymReviews works from the stored venues and check-ins, so both must exist before it runs.
 * Venues draw from the area's shared random generator, while the reviews of each venue have a
 * generator of their own, so one venue's check-ins can't alter another's reviews.
 */
import { getPhotoUrl } from "../../backend/photos.ts";
import { createRandom } from "../../backend/random.ts";
import type { SeedContext } from "../../backend/seedContext.ts";
import { hour } from "../../backend/time.ts";
import type { HoursRange } from "../../schema.generated.ts";

/** The neighborhoods of the seeded venues, each with an address and a position. */
const neighborhoods = [
  ["Dupont Circle", "P St NW", "Washington", "DC", "20036", 38.9096, -77.0434],
  ["Shaw", "7th St NW", "Washington", "DC", "20001", 38.9122, -77.022],
  ["Logan Circle", "14th St NW", "Washington", "DC", "20005", 38.9097, -77.0319],
  ["Capitol Hill", "Pennsylvania Ave SE", "Washington", "DC", "20003", 38.8846, -76.9949],
  ["Navy Yard", "Half St SE", "Washington", "DC", "20003", 38.8764, -77.0052],
  ["Georgetown", "Wisconsin Ave NW", "Washington", "DC", "20007", 38.9097, -77.0654],
  ["Adams Morgan", "18th St NW", "Washington", "DC", "20009", 38.9215, -77.0422],
  ["Columbia Heights", "Irving St NW", "Washington", "DC", "20010", 38.9285, -77.0305],
  ["Foggy Bottom", "I St NW", "Washington", "DC", "20037", 38.9009, -77.0502],
  ["Petworth", "Upshur St NW", "Washington", "DC", "20011", 38.942, -77.0246],
  ["Brookland", "12th St NE", "Washington", "DC", "20017", 38.9332, -76.9905],
  ["Union Market", "4th St NE", "Washington", "DC", "20002", 38.9086, -76.9983],
  ["Clarendon", "Wilson Blvd", "Arlington", "VA", "22201", 38.8868, -77.0954],
  ["Ballston", "Fairfax Dr", "Arlington", "VA", "22203", 38.8821, -77.1116],
  ["Old Town", "King St", "Alexandria", "VA", "22314", 38.8048, -77.0469],
  ["Bethesda Row", "Bethesda Ave", "Bethesda", "MD", "20814", 38.9808, -77.0966],
  ["Fenton Village", "Fenton St", "Silver Spring", "MD", "20910", 38.9925, -77.0252],
] as const;

/** The kinds of venues. A venue's name combines its neighborhood and its kind, as in "Shaw Boxing Club". */
const venueKinds = [
  { name: "Yoga House", activities: ["Yoga", "Pilates", "Barre"] },
  { name: "Boxing Club", activities: ["Boxing", "Kickboxing", "HIIT"] },
  { name: "Cycle Studio", activities: ["Spin", "HIIT"] },
  { name: "Climbing Hall", activities: ["Rock Climbing", "Yoga", "Weights"] },
  { name: "Fitness", activities: ["Weights", "Group Fitness", "HIIT", "Zumba", "Spin"] },
  { name: "Dance Loft", activities: ["Dance", "Barre", "Zumba"] },
  { name: "Pilates Room", activities: ["Pilates", "Barre"] },
  { name: "Swim and Racket Club", activities: ["Swimming", "Tennis", "Group Fitness"] },
  { name: "Dojo", activities: ["Martial Arts", "Kickboxing"] },
  { name: "Strength Works", activities: ["Weights", "Bootcamp", "HIIT"] },
  { name: "Aerial Studio", activities: ["Aerial", "Dance", "Yoga"] },
];

const amenities = [
  "Showers",
  "Lockers",
  "Towels",
  "Parking",
  "Water fountain",
  "Sauna",
  "Wi-Fi",
  "Childcare",
  "Bike racks",
  "Changing Rooms",
  "Equipment Rental",
  "Snacks",
];

const createHours = (openHours: number, closeHours: number): HoursRange[] => [
  { openHours, openMinutes: 0, closeHours, closeMinutes: 0 },
];

const getOpenNotes = (id: number): string | null => {
  // Venue 13 is also the one that seedVenues stores with isOpen false, so both checks have to name
  // the same id. Venues 3, 7, 11 and so on get the other note, since 7 % 4 is 3.
  if (id === 13) return "Closed while we put in a new floor. See you soon!";
  return id % 4 === 3
    ? "We air the rooms between classes. Masks are welcome, and nobody has to wear one."
    : null;
};

/**
 * The order of the random draws shapes the data: an extra draw, or a moved property in the
 * inserted row, shifts the numbers for everything after it.
 */
export const seedVenues = ({ db, random, scaleCount }: SeedContext) => {
  for (const name of amenities) db.amenities.insert({ name });
  const amenityIds = db.amenities.all().map(({ id }) => id);
  // An activity missing from this map is left out of a venue without an error, so the activities
  // have to be inserted before the venues.
  const activityIds = new Map(db.activities.all().map(({ id, name }) => [name, id]));

  const total = scaleCount(40);
  for (let index = 0; index < total; index++) {
    // The table numbers the inserted row itself, and this matches only if it starts empty. Photo
    // URLs, phone numbers, notes and the special venues 9 and 13 rely on it.
    const id = index + 1;
    // The 17 neighborhoods and 11 kinds have no common factor, so names only repeat after 187
    // venues. Index 17 is Dupont Circle again, but with kind 6, Pilates Room, instead of Yoga
    // House.
    const [neighborhood, street, city, state, zip, latitude, longitude] =
      neighborhoods[index % neighborhoods.length] ?? random.pick(neighborhoods);
    const kind = venueKinds[index % venueKinds.length] ?? random.pick(venueKinds);
    const isAlwaysOpen = kind.name === "Fitness" && random.chance(0.5);
    // The five weekdays share this one array, so changing it in place for one day would change the
    // others.
    const weekday = createHours(random.integer(5, 7), random.integer(20, 22));
    // Drawn before the insert because monthlyVisits depends on it: an elite venue gets -1 without
    // another draw.
    const isElite = random.chance(0.15);
    db.gyms.insert({
      name: `${neighborhood} ${kind.name}`,
      description: `A friendly place in ${neighborhood} for ${kind.activities.join(", ").toLowerCase()}. Small groups, good coaches, and somebody at the desk who knows your name after the second visit.`,
      checkinInstructions: "Show your check-in at the front desk.",
      knowBeforeYouGo: random.chance(0.7)
        ? "Come ten minutes early on your first visit. Bring water and a lock."
        : null,
      address: `${random.integer(100, 3200)} ${street}`,
      city,
      state,
      zip,
      latitude: latitude + (random.next() - 0.5) * 0.012,
      longitude: longitude + (random.next() - 0.5) * 0.012,
      backgroundImage: getPhotoUrl("venues", id),
      backgroundImages: ["", "-b", "-c"].map((ending) => getPhotoUrl("venues", `${id}${ending}`)),
      phoneNumber: `+1202555${String(2000 + id).padStart(4, "0")}`,
      businessHours: {
        isAlwaysOpen,
        mondayHours: weekday,
        tuesdayHours: weekday,
        wednesdayHours: weekday,
        thursdayHours: weekday,
        fridayHours: weekday,
        saturdayHours: createHours(8, 18),
        sundayHours: random.chance(0.8) ? createHours(9, 16) : [],
      },
      isOpen: id !== 13,
      isOpenNotes: getOpenNotes(id),
      isElite,
      isFree: id === 9,
      allowFreeCheckins: random.chance(0.1),
      monthlyVisits: isElite ? -1 : random.pick([-1, 4, 4, 8]),
      scheduleURL: random.chance(0.2) ? `https://schedule.example.com/venues/${id}` : null,
      amenityIds: random.sample(amenityIds, random.integer(2, 6)),
      activityIds: kind.activities.flatMap((name) => activityIds.get(name) ?? []),
    });
  }
};

const comments = [
  "Clean, friendly and never too full in the morning.",
  "The coaches remember your name. That keeps me coming.",
  "Good classes, small changing room.",
  "My favourite place after work.",
  "Easy to reach, great music, fair prices.",
  "",
];

/** Adds reviews of each venue by some of its visitors. */
export const seedGymReviews = ({ db, now, getTimeOnDay }: SeedContext) => {
  // The end of a span is included, so this is the last second of yesterday. Check-ins from today
  // would make the reviews depend on the hour at which the backend starts.
  const beforeToday = { to: getTimeOnDay(0) - 1 };
  for (const { id: gymId } of db.gyms.all()) {
    const random = createRandom(`reviews of venue ${gymId}`);
    const checkins = db.checkins.findBy("gymId", gymId, beforeToday);
    // Later check-ins overwrite earlier ones, which leaves at most one review per user and venue.
    const visits = new Map(checkins.map((checkin) => [checkin.userId, checkin]));
    // If there are fewer visitors than the drawn count, sample returns them all, so a venue
    // without visits gets no reviews. Math.min keeps a review of a recent visit out of the future.
    for (const { userId, enteredTime } of random.sample([...visits.values()], random.integer(4, 16))) {
      db.gymReviews.insert({
        gymId,
        userId,
        rating: random.pick([3, 4, 4, 5, 5, 5]),
        comment: random.pick(comments),
        createdTime: Math.min(enteredTime + random.integer(1, 48) * hour, now),
      });
    }
  }
};

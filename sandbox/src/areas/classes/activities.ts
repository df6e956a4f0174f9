import { getPhotoUrl } from "../../backend/photos.ts";
import type { SeedContext } from "../../backend/seedContext.ts";

type Catalog = Record<string, { classNames: string[]; description: string; equipment: string | null }>;

/** All activities, with possible names, a description and the equipment for their seeded classes. */
export const activityCatalog: Catalog = {
  Yoga: {
    classNames: ["Sunrise Vinyasa", "Slow Flow", "Power Yoga", "Yin and Unwind", "Yoga for Stiff Hips"],
    description:
      "We link breath and movement, build up to one playful peak pose, and end with a long rest. Every pose comes with an easier and a harder way. Come a little early to settle in: the first minutes are quiet, and nobody minds if you stay on your back for all of them.",
    equipment: "Yoga mat, two blocks",
  },
  Pilates: {
    classNames: ["Core Pilates", "Mat Pilates Basics", "Pilates Sculpt", "Posture Reset"],
    description:
      "Small, careful movements for a strong centre and a long back. You will feel muscles that you had forgotten about.",
    equipment: "Mat, small towel",
  },
  Barre: {
    classNames: ["Barre Burn", "Barre Express", "Classic Barre"],
    description:
      "Ballet-inspired strength work at the barre (a chair does it too): tiny pulses, upright posture, good music.",
    equipment: "Sturdy chair, light weights",
  },
  HIIT: {
    classNames: ["Lunch Break HIIT", "Sweat Circuit", "Tabata Thirty", "No Jump HIIT"],
    description:
      "Short rounds of hard work with real breaks in between. Thirty minutes that count, at your own pace.",
    equipment: null,
  },
  Boxing: {
    classNames: ["Boxing Fundamentals", "Heavy Bag Rounds", "Shadow Boxing Cardio"],
    description:
      "Stance, footwork and clean combinations first, then rounds on the clock. No partner contact.",
    equipment: "Hand wraps",
  },
  Kickboxing: {
    classNames: ["Cardio Kickboxing", "Kick and Core"],
    description: "Punches, kicks and knees in simple combinations that get longer as the music gets faster.",
    equipment: null,
  },
  Spin: {
    classNames: ["Rhythm Ride", "Hill Climb", "Endurance Ride"],
    description:
      "Climbs, sprints and one long stretch where you just ride with the music. Shoes are at the desk.",
    equipment: "Water bottle, towel",
  },
  Dance: {
    classNames: ["Afrobeats Party", "Hip Hop Choreography", "Salsa for Beginners", "Contemporary Flow"],
    description:
      "We learn one routine step by step and dance it all the way through at the end. Two left feet are welcome.",
    equipment: null,
  },
  Zumba: {
    classNames: ["Zumba", "Zumba Gold"],
    description: "Latin rhythms, easy steps and no mirrors. If you are smiling, you are doing it right.",
    equipment: null,
  },
  Bootcamp: {
    classNames: ["Park Bootcamp", "Saturday Bootcamp", "Strong Start"],
    description:
      "Stations for strength, speed and balance. We work in pairs, cheer for each other and leave tired.",
    equipment: "Mat, water",
  },
  Weights: {
    classNames: ["Dumbbell Strength", "Lift Like You Mean It", "Full Body Strength"],
    description:
      "Squat, hinge, push, pull and carry with good form. Pick a weight that makes the last two hard.",
    equipment: "A pair of dumbbells",
  },
  Running: {
    classNames: ["Social Run Club", "Speed Intervals", "First Five Miles"],
    description:
      "An easy warm-up, the main set in groups by pace, and stretching with a view. Nobody is left behind.",
    equipment: "Running shoes",
  },
  "Rock Climbing": {
    classNames: ["Intro to Bouldering", "Climbing Technique"],
    description: "Falling safely, using your feet, and reading a route before you are on it.",
    equipment: null,
  },
  Swimming: {
    classNames: ["Masters Swim", "Freestyle Technique"],
    description: "A coached session with lanes by speed and one thing to work on each time.",
    equipment: "Swimsuit, goggles",
  },
  "Martial Arts": {
    classNames: ["Karate Basics", "Self Defense"],
    description: "Traditional forms, practical partner drills and a lot of respect for one another.",
    equipment: null,
  },
  Aerial: {
    classNames: ["Aerial Yoga", "Silks Level 1"],
    description: "Hang, swing and invert in a soft hammock, a hand's breadth above the mat at first.",
    equipment: "Long sleeves",
  },
  "Group Fitness": {
    classNames: ["Total Body Mix", "Move and Stretch"],
    description:
      "A bit of everything: warm-up, strength, balance, and a stretch that you will thank yourself for.",
    equipment: null,
  },
  Tennis: {
    classNames: ["Cardio Tennis", "Tennis for Beginners"],
    description: "Drills and games that keep everybody moving. Rackets can be borrowed.",
    equipment: "Court shoes",
  },
};

export const seedActivities = ({ db }: SeedContext) => {
  for (const name of Object.keys(activityCatalog)) {
    const iconName = name.toLowerCase().replace(" ", "");
    db.activities.insert({ name, iconName, icon: getPhotoUrl("activities", iconName) });
  }
};

/*
 * Fills past and running live streams with viewers, chat entries and, once they are over,
 * recordings. It reads bookings, follows, tips and moods, so those must be in the tables before it
 * runs. Rows are inserted directly instead of through `recordViewStatus` and `addClassComment`, so
 * no events are published and the classes' view totals stay as they are.
 */
import { createRandom } from "../../backend/random.ts";
import type { SeedContext } from "../../backend/seedContext.ts";
import { sortById } from "../../backend/sorting.ts";
import { films } from "../../services/films/films.ts";
import { getDemoUserId } from "../accounts/demoAccounts.ts";
import { isLiveNow } from "../classes/rules.ts";
import { addRecording } from "./rules.ts";

const chatTexts = [
  "Good morning everyone!",
  "Hello from a very small living room",
  "First time here, hi!",
  "Can you show the easier version again?",
  "My dog has joined in",
  "This song!!",
  "Who else is already sweating?",
  "Ten more? You said that ten ago",
  "Knees feel much better this way, thanks",
  "Loving this sequence",
  "That was hard. Again on Thursday?",
  "Thank you, what a class!",
];

const filmLength = films.reduce((total, { duration }) => total + duration, 0);

/** Adds recordings, viewers and chat entries to the classes whose live stream has started. */
export const seedStreaming = ({ db, now, getTimeOnDay }: SeedContext) => {
  const moods = db.moods.all();
  const memberId = getDemoUserId("member");
  const twoWeeksAgo = getTimeOnDay(-14);

  for (const row of sortById(db.classes.all({ to: now }))) {
    const { id: classId, liveStreamStartTime, instructorId, endTime } = row;
    if (liveStreamStartTime === null || instructorId === null) continue;
    // Each class has its own generator, so a different number of draws for one class doesn't
    // change the data of the next.
    const random = createRandom(`stream of class ${classId}`);
    const isOnAir = isLiveNow(row);
    // A class on air gets no parts here, because `endStream` adds them when the stream ends.
    if (!isOnAir) addRecording(db, classId, random.integer(1, films.length));

    const bookedIds = db.bookings.findBy("classId", classId).map(({ userId }) => userId);
    const followerIds = db.follows.findBy("instructorId", instructorId).map(({ userId }) => userId);
    // A set, because a member who booked may also follow the instructor and should get one view.
    const viewerIds = new Set([
      ...bookedIds.filter(() => random.chance(0.8)),
      ...random.sample(followerIds, 3),
    ]);
    for (const userId of viewerIds) {
      // The time is capped at `now`: if the stream began 100 seconds ago and the draw is 250, the
      // view starts now and not 150 seconds ahead. Seeded viewers send no status reports, so their
      // views last until the planned end instead of the usual timeout.
      db.classViews.insert({
        classId,
        userId,
        anonymousUserId: null,
        status: isOnAir ? "WATCHING" : "LEFT",
        viewedTime: Math.min(liveStreamStartTime + random.integer(0, 300), now),
        expiresTime: endTime ?? now,
      });
    }

    // Recordings only last as long as the sandbox's short clips. All chat entries must appear within this
    // time.
    const lastSecond = Math.min(filmLength, now - liveStreamStartTime);
    // Older classes get messages only if the demo member watched them. Tips are added below in any
    // case.
    const isTalkedAbout = isOnAir || liveStreamStartTime > twoWeeksAgo || viewerIds.has(memberId);
    for (const userId of isTalkedAbout ? random.sample([...viewerIds], 5) : []) {
      // For a stream that began 20 seconds ago, the draw ends at 20 at the latest, so no entry is
      // dated in the future.
      const elapsedSeconds = random.integer(0, lastSecond);
      const mood = random.chance(0.3) && moods.length > 0 ? random.pick(moods) : null;
      db.classComments.insert({
        classId,
        userId,
        elapsedSeconds,
        comment: mood?.emoji ?? random.pick(chatTexts),
        moodId: mood?.id ?? null,
        tipId: null,
        isDuringLiveStream: true,
        createdTime: liveStreamStartTime + elapsedSeconds,
      });
    }
    // A tip's entry has neither text nor mood; `tipId` links it to the amount.
    for (const { id: tipId, userId } of db.tips.findBy("classId", classId)) {
      const elapsedSeconds = random.integer(0, lastSecond);
      db.classComments.insert({
        classId,
        userId,
        elapsedSeconds,
        tipId,
        comment: null,
        moodId: null,
        isDuringLiveStream: true,
        createdTime: liveStreamStartTime + elapsedSeconds,
      });
    }
  }
};

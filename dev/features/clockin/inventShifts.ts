import type { Chance } from '../../api/createChance';

export const DAY = 1440;

/** The part of a shift that is spent at one place in one role. Times are in minutes since the 1st of March. */
export interface InventedPart {
  /** Where and as what: "pier/Baker". */
  place: string;
  start: number;
  end: number;
  /** The whole time at that location, which may take in the parts before and after, in other roles. */
  stay: { start: string; end: string };
}

export interface InventedShift {
  /** The shift as `readDay` takes it. */
  text: string;
  shiftId: string;
  parts: [InventedPart, ...InventedPart[]];
  start: number;
  end: number;
}

/** Up to three shifts with a pause between them, some in the night in which summer time begins. */
export function inventShifts(chance: Chance, pause: number): InventedShift[] {
  const { between } = chance;
  let start = between(6, 9) * DAY + 15 * between(20, 72);
  return Array.from({ length: between(1, 3) }, () => {
    const shift = inventShift(chance, start);
    start = shift.end + pause;
    return shift;
  });
}

function inventShift({ between, happens, pick }: Chance, start: number): InventedShift {
  const places: string[] = [];
  const times = [start];
  do {
    const place = `${pick(['pier', 'sunset'])}/${pick(['Baker', 'Counter', 'Lead'])}`;
    if (place === places.at(-1)) break;
    places.push(place);
    times.push((times.at(-1) ?? start) + 15 * between(4, 28));
  } while (happens(0.3) && places.length < 3);

  const readTime = (index: number) => times[index] ?? start;
  const isTogether = (index: number) => places[index]?.split('/')[0] === places[index + 1]?.split('/')[0];
  const parts = places.map((place, index) => {
    let [first, last] = [index, index];
    while (first > 0 && isTogether(first - 1)) first--;
    while (isTogether(last)) last++;
    const stay = { start: writeTime(readTime(first)), end: writeTime(readTime(last + 1)) };
    return { place, start: readTime(index), end: readTime(index + 1), stay };
  }) as InventedShift['parts'];

  const end = readTime(places.length);
  const words = parts.flatMap((part) => [writeTime(part.start), part.place]);
  return { text: [...words, writeTime(end)].join(' '), shiftId: writeTime(start), parts, start, end };
}

/** "10T09:00", all in summer time. */
export function writeTime(minutes: number) {
  const pad = (number: number) => String(Math.floor(number)).padStart(2, '0');
  return `${pad(minutes / DAY + 1)}T${pad((minutes % DAY) / 60)}:${pad(minutes % 60)}`;
}

import type { Universe } from '../catalogue/types';
import { formatMinuteOfDay } from '../dates/clockMinutes';
import { formatStandardTime } from '../dates/formatTime';
import type { DateTime } from '../dates/localDateTime';
import type { ProAccount } from '../pros/types';
import { getProAvailableSlots, getProNearbySlots } from './availability';
import { getSlotSurcharges } from './slotSurcharges';

type MarkedSlot = {
  isPrimary: boolean;
  isSecondary: boolean;
  /** The wanted pros who can start at this time. */
  pros: ProAccount[];
  /** Those of `pros` who are close to the customer at this time. */
  nearPros: ProAccount[];
  /** The surcharge as a text, such as "+£10". */
  surcharge: string | null;
};

/** Keys are start times ("HH:mm"), in ascending order. */
export type MarkedSlots = Record<string, MarkedSlot>;

type DayInput = {
  openSlots: readonly string[];
  selectedDate: DateTime;
  wantedPros: readonly ProAccount[];
  holidays: Universe['holidays'];
  areAllWantedProChoicesExclusive: boolean;
  universe: Pick<Universe, 'reference'>;
  basketDuration?: number | null;
};

export const initializeMarkedSlots = ({
  openSlots,
  selectedDate,
  wantedPros,
  holidays,
  areAllWantedProChoicesExclusive,
  universe,
  basketDuration,
}: DayInput): MarkedSlots => {
  const getSurcharge = getSlotSurcharges({ selectedDate, holidays, universe });
  const calendars = wantedPros.map((pro) => {
    const slots = getProAvailableSlots({ openSlots, date: selectedDate, pro, basketDuration });
    const nearSlots = areAllWantedProChoicesExclusive ? getProNearbySlots(pro, selectedDate, slots) : [];
    return {
      pro,
      slots: new Set(slots.map(formatMinuteOfDay)),
      nearSlots: new Set(nearSlots.map(formatMinuteOfDay)),
    };
  });

  return Object.fromEntries(
    openSlots.map((slot) => [
      slot,
      {
        isPrimary: false,
        isSecondary: false,
        pros: calendars.filter(({ slots }) => slots.has(slot)).map(({ pro }) => pro),
        nearPros: calendars.filter(({ nearSlots }) => nearSlots.has(slot)).map(({ pro }) => pro),
        surcharge: getSurcharge(slot),
      },
    ]),
  );
};

const UNKNOWN_SLOT: MarkedSlot = {
  isPrimary: false,
  isSecondary: false,
  pros: [],
  nearPros: [],
  surcharge: null,
};

/** The appointments must be on the day of the slots. */
export const setPrimaryAndSecondary = (
  markedSlots: MarkedSlots,
  primary: DateTime | null | undefined,
  secondary: readonly DateTime[],
): MarkedSlots => {
  const marked = { ...markedSlots };
  const mark = (appointment: DateTime, selection: Partial<MarkedSlot>) => {
    const slot = formatStandardTime(appointment);
    marked[slot] = { ...(marked[slot] ?? UNKNOWN_SLOT), ...selection };
  };
  if (primary) mark(primary, { isPrimary: true });
  for (const appointment of secondary) mark(appointment, { isSecondary: true });
  return marked;
};

type NearProsInput = { openSlots: readonly string[]; markedSlots: MarkedSlots };

/** Without duplicates, in the order of their first slot nearby. */
export const getNearProsForSelectedDay = ({ openSlots, markedSlots }: NearProsInput) => {
  const nearPros = new Map<string, ProAccount>();
  for (const pro of openSlots.flatMap((slot) => markedSlots[slot]?.nearPros ?? [])) {
    if (!nearPros.has(pro.public_id)) nearPros.set(pro.public_id, pro);
  }
  return [...nearPros.values()];
};

import { hasBegun, inJapan } from './japanTime';

export type SlotAvailability = 'open' | 'filling' | 'almostFull' | 'full';

/** How full a time slot is. Where no places are offered, none is free. */
export function slotAvailability(taken: number, places: number): SlotAvailability {
  if (taken >= places) return 'full';
  // Compared in whole numbers: as a fraction, 0.6 of the places is not always 0.6.
  if (taken * 10 >= places * 8) return 'almostFull';
  return taken * 10 >= places * 6 ? 'filling' : 'open';
}

interface Slot {
  /** YYYY-MM-DD */
  date: string;
  /** "10:00" in Japan, or the moment itself */
  slot_time?: string;
  start_time?: string;
  reserved_slot: number;
  max_slot_size: number;
}

/** The places that can't be had any more: all of them once the slot has begun. */
export const takenOf = ({ date, slot_time, start_time, reserved_slot, max_slot_size }: Slot) =>
  hasBegun(date, slot_time ?? inJapan(start_time).format('HH:mm')) ? max_slot_size : reserved_slot;

/** How full each day is, over all its slots, by its date. */
export function dayAvailability(slots: readonly Slot[]): Record<string, SlotAvailability> {
  const days: Record<string, { taken: number; places: number }> = {};
  for (const slot of slots) {
    const day = (days[slot.date] ??= { taken: 0, places: 0 });
    day.taken += takenOf(slot);
    day.places += slot.max_slot_size;
  }
  return Object.fromEntries(
    Object.entries(days).map(([date, { taken, places }]) => [date, slotAvailability(taken, places)]),
  );
}

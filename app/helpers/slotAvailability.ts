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
  reserved_slot: number;
  max_slot_size: number;
}

/** How full each day is, over all its slots, by its date. */
export function dayAvailability(slots: readonly Slot[]): Record<string, SlotAvailability> {
  const days: Record<string, { taken: number; places: number }> = {};
  for (const { date, reserved_slot, max_slot_size } of slots) {
    const day = (days[date] ??= { taken: 0, places: 0 });
    day.taken += reserved_slot;
    day.places += max_slot_size;
  }
  return Object.fromEntries(
    Object.entries(days).map(([date, { taken, places }]) => [date, slotAvailability(taken, places)]),
  );
}

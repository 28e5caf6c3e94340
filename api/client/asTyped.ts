/** Fields that the app counts with or compares; servers write some of them as text. Others, such as phone numbers, are text. */
const figures = new Set(
  `status total total_notifications page next_page position position_order priority display_order
  lat lng latitude longitude
  gender height weight temperature min_age max_age month year
  price price_ios point total_points referral_point available_referral_points_new company_user total_fee
  doctor_minimum_rating answer_rate fav_count fav_doctor_count patient_count
  slot appointment_slot reserved_slot max_slot_size
  vaccination_frequency vaccination_record_status vaccination_interval_days next_vaccination_interval_days
  number_of_vaccination regular_check_status numeric_value question_number que_position ans_position`.split(
    /\s+/,
  ),
);
/** Of the ids, only that of a sign-in provider's user is text. */
const isFigure = (name: string) =>
  figures.has(name) || ((name === 'id' || name.endsWith('_id')) && name !== 'uniq_id');

const written = /^-?\d{1,15}(\.\d+)?$/;

/**
 * A reply's data as the tables' types have them: a figure is a number even where a server writes it as text, and a field
 * that is null is left out.
 */
export function asTyped(data: unknown): unknown {
  if (Array.isArray(data)) return data.map(asTyped);
  if (!data || Object.getPrototypeOf(data) !== Object.prototype) return data;
  return Object.fromEntries(
    Object.entries(data)
      .filter(([, value]) => value !== null)
      .map(([name, value]) => [
        name,
        typeof value === 'string' && isFigure(name) && written.test(value) ? Number(value) : asTyped(value),
      ]),
  );
}

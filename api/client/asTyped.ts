/**
 * The fields of the tables that are numbers, besides the ids; servers write some of them as text. All others, such as
 * phone numbers, stay as they come. A name counts in every reply: a number whose name stands for a text of digits in
 * another one is typed as `number | string`, and stays out of the list.
 */
// prettier-ignore
const figures = [
  'status', 'main_status', 'question_type', 'q_type', 'source_type', 'organization_type', 'company_type',
  'stress_check_type', 'is_free_question_type',
  'regular_check_status', 'vaccination_record_status', 'graph_display_status',
  'total', 'total_notifications', 'next_page', 'year', 'month',
  'position', 'position_order', 'priority', 'display_order', 'intention_question_display_order',
  'que_position', 'group_position', 'question_position', 'question_number',
  'gender', 'height', 'weight', 'temperature', 'min_age', 'max_age',
  'numeric_value', 'result_value', 'risk_factor',
  'lat', 'lng',
  'price', 'price_ios', 'point', 'total_points', 'referral_point', 'available_referral_points_new',
  'company_user', 'total_fee', 'discount_amount', 'coupon_expired', 'coupon_unuse', 'coupon_used',
  'doctor_minimum_rating', 'answer_rate', 'fav_count', 'fav_doctor_count', 'patient_count',
  'slot', 'appointment_slot', 'reserved_slot', 'max_slot_size',
  'number_of_vaccination', 'vaccination_frequency', 'vaccination_interval_days', 'next_vaccination_interval_days',
] as const;
const figureNames = new Set<string>(figures);
/** An id, several of them, or what a record names by ids; the id of a sign-in provider's user is text. */
const isId = (name: string) => /^(\d+|(.+_)?ids?)$/.test(name) && name !== 'uniq_id';

type FigureName = (typeof figures)[number] | 'id' | 'ids' | `${string}_id` | `${string}_ids` | number;

/** A reply's type, in which a number that `figures` lacks has no place. */
export type FiguresListed<Reply> = {
  [Name in keyof Reply]: unknown extends Reply[Name]
    ? unknown // Else `{}`
    : NonNullable<Reply[Name]> extends number | readonly number[]
      ? Name extends FigureName
        ? Reply[Name]
        : 'add its name to figures in asTyped.ts'
      : FiguresListed<Reply[Name]>;
};

/** What a question, a result or a day may have none of; some servers write null then. */
const lists = new Set('options answers mental_check_answers intention_answers schedules'.split(' '));

const isNumber = /^-?\d{1,15}(\.\d+)?$/;

function valueOf(name: string, value: unknown): unknown {
  if (Array.isArray(value)) return value.map((item) => valueOf(name, item));
  if (typeof value !== 'string') return asTyped(value);
  return isNumber.test(value) && (figureNames.has(name) || isId(name)) ? Number(value) : value;
}

/**
 * A reply's data as the tables' types have them: a number is one even where a server writes it as text, and a field that
 * is null is left out, or an empty list.
 */
export function asTyped(data: unknown): unknown {
  if (Array.isArray(data)) return data.map(asTyped);
  if (!data || Object.getPrototypeOf(data) !== Object.prototype) return data;
  return Object.fromEntries(
    Object.entries(data)
      .filter(([name, value]) => value !== null || lists.has(name))
      .map(([name, value]) => [name, valueOf(name, value ?? [])]),
  );
}

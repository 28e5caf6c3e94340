import type { ConsultationPriceTier, DoctorRecord } from '@/api/rails/doctors';
import type { DoctorChoice } from '@/app/stores/consultation';

/** What a consultation costs depends on these. What has not been loaded is absent. */
export interface Order {
  choice: DoctorChoice;
  /** The patient's municipality or school pays for any doctor but a nominated one. */
  isMunicipal: boolean;
  tier?: ConsultationPriceTier;
  favouriteCount?: number;
  doctor?: DoctorRecord;
}

export interface LedgerRow {
  label: string;
  value: number;
}

export const favouriteSurcharge = ({ isMunicipal, favouriteCount }: Order) =>
  isMunicipal || favouriteCount === 0 ? 0 : 200;

/** Nothing when the doctor takes no nominations; a fee of 0 is a fee. */
export function nominationFee(doctor?: DoctorRecord): number | undefined {
  const fee = doctor?.nomination_fee;
  return fee == null || fee === '' ? undefined : parseInt(String(fee), 10);
}

export function isPriced({ choice, isMunicipal, tier, doctor }: Order): boolean {
  if (choice === 'specific') return nominationFee(doctor) !== undefined;
  return isMunicipal || tier !== undefined;
}

export function ledgerRows(balance: number, order: Order): LedgerRow[] {
  const { choice, isMunicipal, tier, doctor } = order;
  const rows = [{ label: '保有ポイント', value: balance }];
  const charge = (label: string, points: number) => rows.push({ label, value: points ? -points : 0 });

  if (choice === 'specific') {
    const fee = nominationFee(doctor);
    if (fee !== undefined) charge('指名相談料', fee);
    return rows;
  }
  const unlimited = isMunicipal ? '（相談し放題）' : '';
  if (choice === 'favorite') charge(`お気に入り${unlimited}`, favouriteSurcharge(order));
  charge(`相談料${unlimited}`, isMunicipal ? 0 : (tier?.total_fee ?? 0));
  return rows;
}

export const totalOf = (rows: readonly LedgerRow[]) => rows.reduce((sum, { value }) => sum + value, 0);

export const priceOf = (order: Order) => -totalOf(ledgerRows(0, order));

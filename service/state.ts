import type { BusinessGrant } from './businessId';
import type { StressCheck, TemperatureCheck } from './checks';
import type { Failure } from './fail';
import type { RecordedRequest } from './record';
import { seedAccounts } from './seeds/accounts';
import { seedResidents } from './seeds/cities';
import { seedConsultations } from './seeds/consultations';
import { seedNotices } from './seeds/notices';

/** Everything the service remembers. A reset replaces each member by a fresh one. */
export function seed() {
  return {
    stopped: false,
    requests: [] as RecordedRequest[],
    failures: [] as Failure[],
    events: [] as object[],
    accounts: seedAccounts(),
    /** Session tokens and the id of the account that each belongs to. */
    sessions: new Map<string, number>(),
    /** Mobile numbers that were sent a code; true once the right code came back. */
    codes: new Map<string, boolean>(),
    residents: seedResidents(),
    /** What a municipal provider's authorization code stands for. */
    cityGrants: new Map<string, { uniq_id: string; state: string }>(),
    /** Whom a round trip to a municipal provider has named, by its sign-in state. */
    cityTrips: new Map<string, string>(),
    /** What a business provider's codes and tokens stand for. */
    businessGrants: new Map<string, BusinessGrant>(),
    deviceTokens: [] as { token: string; tokenable_id: string }[],
    notices: seedNotices(),
    /** Newest first. */
    consultations: seedConsultations(),
    /** Photos and videos of answers; the index is part of their address. */
    uploads: [] as File[],
    stressChecks: [] as StressCheck[],
    temperatures: [] as TemperatureCheck[],
    lastId: 1000,
  };
}

export type State = ReturnType<typeof seed>;

export function nextId(state: State) {
  state.lastId += 1;
  return state.lastId;
}

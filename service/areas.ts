// What answers below the main address. An area of its own is one more line here.
export { businessId } from './businessId';
export { checkPCR } from './checkPCR';
export { consultations } from './consultations';
export { coupons } from './coupons';
export { dailyChecks } from './dailyChecks';
export { deviceTokens } from './deviceTokens';
export { diseases } from './diseases';
export { doctorCalls } from './doctors';
export { lists } from './lists';
export { notifications } from './notifications';
export { organisations } from './organisations';
export { patients } from './patients';
export { points } from './points';
export { signIn } from './signIn';
export { users } from './users';

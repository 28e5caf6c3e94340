import { tavroRailsApi } from '@/api/rails';

const IS_VELTO = 1;

/** Whether the account of a session token belongs to a member of the partner organisation. */
export async function checkVeltoAccount(token: string): Promise<boolean> {
  const answer = await tavroRailsApi.loginSSO.verifyVeltoUser(token);
  return answer?.status === IS_VELTO;
}

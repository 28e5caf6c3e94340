import { appconf, ReleaseChannel } from '@/app/appconf';
import { settings } from '@/settings';
import { UsersApiFactory } from './users';

const { servers, payment } = settings;
const live = appconf.release_channel === ReleaseChannel.PRODUCTION;
const staging = appconf.release_channel === ReleaseChannel.STAGING;

// The closing slashes belong to the addresses: paths join to them as text.
const main = `${live ? servers.api.production : staging ? servers.api.staging : servers.api.development}/v9/`;

/** Pictures whose address begins with "/" are on this host, in every release channel. */
export const endpointURL = servers.api.production;

export const paymentPublishableKey = live ? payment.livePublishableKey : payment.testPublishableKey;

/** The client groups, each bound to its server when the app loads. */
export const tavroRailsApi = {
  users: UsersApiFactory({}, main),

  // Health programmes
};

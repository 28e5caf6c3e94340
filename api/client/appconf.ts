import { settings } from '@/settings';

export const ReleaseChannel = {
  PRODUCTION: 'production',
  STAGING: 'staging',
  DEVELOPMENT: 'development',
} as const;

interface AppConf {
  url_common_start_info: string;
  mode_name: string;
  /** Any value besides production and staging counts as development. */
  release_channel: string;
  /** Debug printing of requests, the error log and the resource pack. */
  print_request: boolean;
  use_dynamic_respack: boolean;
  /** Milliseconds before the second, third, ... attempt of a request. */
  retry_interval: number[];
  url_ulog: string;
  send_debug_info: boolean;
}

const appconf_base = {
  retry_interval: settings.retryIntervals,
  url_ulog: settings.networkErrorLog.url,
  send_debug_info: settings.networkErrorLog.enabled,
};

/** One record for the whole app; the resource pack's "config.json" overwrites entries at start. */
export const appconf: AppConf = {
  ...appconf_base,
  url_common_start_info: settings.startInfoUrl,
  mode_name: 'rel',
  release_channel: settings.releaseChannel,
  print_request: false,
  use_dynamic_respack: true,
};

/** Replaces whole entries: a list or record in the file is not merged with the configured one. */
export function overlayAppconf(config: unknown) {
  if (typeof config === 'object' && config !== null && !Array.isArray(config)) {
    Object.assign(appconf, config);
  }
}

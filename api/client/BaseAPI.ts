import { settings } from '@/settings';
import type { Settings } from './describe';

/** The server of a client group that is given none. */
export const BASE_PATH = `${settings.servers.aiPlatform.development}/v8`;

export class BaseAPI<Configuration extends Settings = Settings> {
  protected readonly basePath: string;

  constructor(
    protected readonly configuration?: Configuration,
    basePath: string = BASE_PATH,
  ) {
    this.basePath = configuration?.basePath || basePath;
  }
}

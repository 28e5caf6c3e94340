import type { Settings } from '../client/describe';

type Text = string | Promise<string>;

/** Settings of a client group. `username`, `password` and `accessToken` are kept for their owner alone. */
export interface ConfigurationParameters extends Settings {
  /** Sent as `Authorization` where the caller passes no token. */
  apiKey?: Text | ((header: string) => Text);
  username?: string;
  password?: string;
  accessToken?: string;
}

export class Configuration implements ConfigurationParameters {
  apiKey?: ConfigurationParameters['apiKey'];
  username?: string;
  password?: string;
  accessToken?: string;
  basePath?: string;
  baseOptions?: Settings['baseOptions'];

  constructor(parameters: ConfigurationParameters = {}) {
    this.apiKey = parameters.apiKey;
    this.username = parameters.username;
    this.password = parameters.password;
    this.accessToken = parameters.accessToken;
    this.basePath = parameters.basePath;
    this.baseOptions = parameters.baseOptions;
  }
}

import { BASE_PATH, BaseAPI } from '../client/BaseAPI';
import { segment, type Call, type Method, type QueryValue } from '../client/call';
import { checkNeeded, describe, type CallOptions } from '../client/describe';
import { send } from '../client/send';
import type { ConfigurationParameters } from './Configuration';
import { operations } from './operations';
import type { Group, GroupName } from './types';

type AnyOperation<Result> = (...args: unknown[]) => Promise<Result>;

/** Fills the arguments into an operation's line. */
function callOf(line: string, args: unknown[]) {
  const [method, template, ...words] = line.split(' ') as [Method, string, ...string[]];
  const need: NonNullable<Call['need']> = [];
  const query: NonNullable<Call['query']> = [];
  const call: Call = { method, path: template, need, query };
  words.forEach((word, index) => {
    const name = word.replace(/!|\[]/, '');
    const key = name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
    const value = args[index];
    if (word.endsWith('!')) need.push([name, value]);

    if (name === 'authorization') call.headers = { Authorization: value };
    else if (name.endsWith('RequestBody')) call.body = { json: value };
    else if (template.includes(`{${key}}`))
      call.path = call.path.replace(`{${key}}`, segment(value as QueryValue));
    else query.push([key, value as QueryValue, word.endsWith('[]') ? 'set' : 'given']);
  });
  return { call, options: args[words.length] as CallOptions | undefined };
}

async function request(
  operation: string,
  line: string,
  { apiKey, ...settings }: ConfigurationParameters,
  args: unknown[],
) {
  const { call, options } = callOf(line, args);
  checkNeeded(operation, call.need);
  if (call.headers && apiKey) {
    const key = await (typeof apiKey === 'function' ? apiKey('Authorization') : apiKey);
    call.headers.Authorization ??= key;
  }
  return describe(operation, call, settings, options);
}

/** One function an operation, made from its line or from the function of the layer below. */
const each = <Below, Result>(
  operations: Record<string, Below>,
  make: (below: Below, operation: string) => AnyOperation<Result>,
) => Object.fromEntries(Object.entries(operations).map(([name, below]) => [name, make(below, name)]));

/** The four layers of a group: the request, its sender, the call bound to a server, and that as a class. */
function layersOf(group: string, lines: Record<string, string>) {
  const builder = (settings: ConfigurationParameters = {}) =>
    each(
      lines,
      (line, operation) =>
        (...args) =>
          request(operation, line, settings, args),
    );

  const functions = (settings?: ConfigurationParameters) =>
    each(builder(settings), (build) => async (...args) => {
      const description = await build(...args);
      return (basePath = BASE_PATH) => send(description, basePath);
    });

  const factory = (settings?: ConfigurationParameters, basePath?: string) =>
    each(
      functions(settings),
      (prepare) =>
        async (...args) =>
          (await prepare(...args))(basePath),
    );

  class Api extends BaseAPI<ConfigurationParameters> {
    constructor(settings?: ConfigurationParameters, basePath?: string) {
      super(settings, basePath);
      Object.assign(this, factory(settings, this.basePath));
    }
  }

  return {
    [`${group}ApiAxiosParamCreator`]: builder,
    [`${group}ApiFp`]: functions,
    [`${group}ApiFactory`]: factory,
    [`${group}Api`]: Api,
  };
}

type Layers = {
  [Name in GroupName as `${Name}ApiAxiosParamCreator`]: (
    settings?: ConfigurationParameters,
  ) => Group<Name, 'request'>;
} & {
  [Name in GroupName as `${Name}ApiFp`]: (settings?: ConfigurationParameters) => Group<Name, 'sender'>;
} & {
  [Name in GroupName as `${Name}ApiFactory`]: (
    settings?: ConfigurationParameters,
    basePath?: string,
  ) => Group<Name>;
} & {
  [Name in GroupName as `${Name}Api`]: new (
    settings?: ConfigurationParameters,
    basePath?: string,
  ) => BaseAPI<ConfigurationParameters> & Group<Name>;
};

export const layers = Object.assign(
  {},
  ...Object.entries(operations).map(([group, lines]) => layersOf(group, lines)),
) as Layers;

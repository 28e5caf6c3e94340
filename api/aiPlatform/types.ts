import type { HttpResponse } from '@/platform/http';
import type { CallOptions, Description } from '../client/describe';
import type { Id, Token } from '../rails/rows';
import type { operations } from './operations';

type Operations = typeof operations;
export type GroupName = keyof Operations;

type Scalar = string | number | boolean;

type Value<Name> = Name extends 'authorization'
  ? Token
  : Name extends `${string}RequestBody`
    ? object | string
    : Name extends `${string}Id`
      ? Id
      : Name extends `created_at_${string}`
        ? Date | string
        : Name extends `${string}[]`
          ? readonly Scalar[]
          : Scalar;

type Argument<Word> = Word extends `${infer Name}!`
  ? [value: Value<Name>]
  : [value?: Value<Word> | null | undefined];

type Arguments<Words> = Words extends `${infer Word} ${infer Rest}`
  ? [...Argument<Word>, ...Arguments<Rest>]
  : Argument<Words>;

/** 'PUT /v8/a/{some_id} someId! authorization' takes [Id, Token?, CallOptions?]. */
type Parameters<Line> = Line extends `${string} ${string} ${infer Words}`
  ? [...Arguments<Words>, options?: CallOptions]
  : [options?: CallOptions];

/** The reply fields that the app reads. Replies have no envelope. */
interface Replies {
  authPatientGetAuth: { patient_id: number; auth_id: string };
  authPatientGetStatus: {
    reserved?: boolean;
    first_name?: string | null;
    last_name?: string | null;
    gender?: string | null;
    date_of_birth?: string | null;
  };
  registrationGetOrganizationFamily: { id: number; name: string };
  patientGetNotificationSetting: {
    consultation_response: boolean;
    consultation_activity: boolean;
    body_temperature: boolean;
  };
}

type Response<Operation> = HttpResponse<Operation extends keyof Replies ? Replies[Operation] : unknown>;

interface Results<Operation> {
  request: Description;
  sender: (basePath?: string) => Promise<Response<Operation>>;
  response: Response<Operation>;
}

/** The operations of a group in one of its layers, which differ in what a call completes with. */
export type Group<Name extends GroupName, Result extends keyof Results<unknown> = 'response'> = {
  [Operation in keyof Operations[Name]]: (
    ...args: Parameters<Operations[Name][Operation]>
  ) => Promise<Results<Operation>[Result]>;
};

import { endpointURL } from '@/api/rails';

/** The address of a picture that the server names: a path is relative to the API's host. */
export function pictureUrl(field?: string | null): string | undefined {
  if (!field) return undefined;
  return field.startsWith('/') ? endpointURL + field : field;
}

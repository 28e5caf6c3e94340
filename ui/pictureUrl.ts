import { endpointURL } from '@/api/rails';
import { noPicture } from '@/api/rails/patientModel';

/** The address of a picture that the server names: a path is relative to the API's host. */
export function pictureUrl(field?: string | null): string | undefined {
  if (!field || field === noPicture) return undefined;
  return field.startsWith('/') ? endpointURL + field : field;
}

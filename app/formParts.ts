import { noPicture } from '@/api/rails/patientModel';
import { IMLocalized } from '@/i18n/IMLocalized';
import { toFormPart } from '@/platform/media';
import { Refusal } from './reply';

interface FilePart {
  uri: string;
  name: string;
  type: string;
}

/** A part of a form: text, where a missing value is sent empty, or a file. */
export type FormPart = [name: string, value: string | number | null | undefined | FilePart];

export async function toFormData(parts: readonly FormPart[]): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of parts) {
    form.append(name, value && typeof value === 'object' ? await readFile(value) : String(value ?? ''));
  }
  return form;
}

/** Without it the form isn't sent. A `Refusal`, so that the user is told of the photo and not of the network. */
const readFile = (file: FilePart) =>
  toFormPart(file).catch(() => {
    throw new Refusal(IMLocalized('txt_photo_unread'));
  });

export function filePart(uri: string): FilePart {
  // Behind a stored picture's name its server may write when that was stored: "skin.jpg?1767225600".
  const [path = ''] = uri.split('?');
  const extension = /\.(\w+)$/.exec(path)?.[1];
  return {
    uri,
    name: path.slice(path.lastIndexOf('/') + 1),
    type: extension ? `image/${extension}` : 'image',
  };
}

/** What a picker gives, as opposed to the address of a picture that the server holds. */
const isFile = (picture: string) => /^(file|content|blob|data):/.test(picture);

export const isStoredPicture = (picture?: string | null) =>
  Boolean(picture) && picture !== noPicture && !isFile(picture!);

/** The part of a picture's field: none keeps the picture that the server holds, an empty one removes it. */
export function pictureParts(name: string, picture?: string | null): FormPart[] {
  if (isStoredPicture(picture)) return [];
  return [[name, picture && isFile(picture) ? filePart(picture) : '']];
}

import { http } from '@/platform/http';
import { settings } from '@/settings';

/** Translates a text; the service takes and gives line breaks as "<br/>". */
export async function googleTranslationText(target: string, text: string): Promise<string> {
  const { server, deploymentId } = settings.translation;
  const form = new FormData();
  form.append('text', text.replaceAll('\n', '<br/>'));
  form.append('source', '');
  form.append('target', target);
  const { data } = await http<{ code?: unknown; text?: unknown } | undefined>({
    method: 'POST',
    url: `${server}/macros/s/${deploymentId}/exec`,
    data: form,
    responseType: 'json',
  });
  if (data?.code !== 200 || typeof data.text !== 'string') throw new Error('API response không hợp lệ');
  return data.text.replaceAll('<br/>', '\n');
}

/** The title and the body of a text that was joined from both; without the separator there is only one text. */
export function cutTranslation(text: string, title: string, separator: string) {
  // A title may hold the separator itself.
  const place = title.split(separator).length;
  const pieces = text.split(separator);
  if (pieces.length <= place) return undefined;
  return { title: pieces.slice(0, place).join(separator), body: pieces.slice(place).join(separator) };
}

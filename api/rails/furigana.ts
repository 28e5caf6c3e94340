import { settings } from '@/settings';
import { post } from '../client/call';
import { factory } from '../client/factory';

export interface FuriganaRequest {
  id: string;
  jsonrpc: '2.0';
  method: 'jlp.furiganaservice.furigana';
  params: { q: string; grade: number };
}

type Word = { surface: string; furigana?: string };

export type FuriganaReply = { result?: { word: (Word & { subword?: Word[] })[] } };

export const JapaneseApiFactory = factory({
  postKanjiToHiragana: (request: FuriganaRequest) =>
    post<FuriganaReply>('/V2/furigana', {
      headers: { 'User-Agent': `Yahoo AppID: ${settings.furigana.applicationId}` },
      body: { json: request },
      repeats: true,
    }),
});

import { tavroRailsApi } from '@/api/rails';
import { atLogOut } from '@/app/stores/createStore';
import { kv } from '@/platform/kv';
import { containsKanji } from './characters';
import type { FuriToken } from './Tokenizer';

interface CacheEntry {
  key: string;
  tokens: FuriToken[];
}

interface FuriganaWord {
  surface: string;
  furigana?: string;
  subword?: { surface: string; furigana?: string }[];
}

const storageKey = 'JapaneseKanjiStorage';
const versionKey = 'VersionJapaneseKanjiStorage';
const version = '0.1';

/** Where `key` occurs in a text, its piece `surface` is read `furi`, whatever the service says. */
const readingOverrides = [
  { key: '怒っ', surface: '怒', furi: 'おこ' },
  { key: 'た方は', surface: '方', furi: 'かた' },
  { key: '怒ら', surface: '怒', furi: 'おこ' },
  { key: '怒り', surface: '怒', furi: 'おこ' },
  { key: '元', surface: '元', furi: 'げん' },
];

type TokensCallback = (tokens: FuriToken[]) => void;

/** Readings of Japanese texts: asked of the furigana service once per text and installation, then kept. */
export class JapaneseConvert {
  private static instance: JapaneseConvert | undefined;

  static getInstance(): JapaneseConvert {
    return (JapaneseConvert.instance ??= new JapaneseConvert());
  }

  constructor() {
    // The texts may tell what the account was asked about its health.
    atLogOut(() => {
      this.cache = new Map();
    });
  }

  private cache = new Map<string, FuriToken[]>();
  private readonly waiting = new Map<string, TokensCallback[]>();
  private readonly loaded = this.load();

  /** Calls back once, at once for a text that is known; never when the service fails. */
  convertToFurigara(text: string, callback: TokensCallback) {
    const known = this.cache.get(text);
    if (known) return callback(known);

    const alsoWaiting = this.waiting.get(text);
    if (alsoWaiting) {
      alsoWaiting.push(callback);
      return;
    }
    const callbacks = [callback];
    this.waiting.set(text, callbacks);
    void this.loaded
      .then(() => this.cache.get(text) ?? this.ask(text))
      .then(
        (tokens) => {
          this.waiting.delete(text);
          callbacks.forEach((answer) => answer(tokens));
        },
        () => this.waiting.delete(text),
      );
  }

  postKanjiToHiragana(text: string, callback: TokensCallback) {
    void this.ask(text).then(callback, () => {});
  }

  parseTokenResponse(words: FuriganaWord[]): FuriToken[] {
    return words.flatMap(({ surface, furigana, subword }) =>
      subword?.length
        ? subword.map((part) => token(part.surface, containsKanji(part.surface) ? part.furigana : undefined))
        : [token(surface, furigana)],
    );
  }

  saveTokens(key: string, tokens: FuriToken[]) {
    if (!this.cache.has(key)) this.cache.set(key, tokens);
    void this.saveData();
  }

  async saveData() {
    const data: CacheEntry[] = Array.from(this.cache, ([key, tokens]) => ({ key, tokens }));
    try {
      await kv.set(storageKey, JSON.stringify({ version, data }));
    } catch {
      console.warn('Error saving data Japanese kanji');
    }
  }

  async saveCurrentVersion() {
    await kv.set(versionKey, version).catch(() => {});
  }

  private async ask(text: string): Promise<FuriToken[]> {
    const { data } = await tavroRailsApi.japaneseConvert.postKanjiToHiragana({
      id: '1234-1',
      jsonrpc: '2.0',
      method: 'jlp.furiganaservice.furigana',
      params: { q: text, grade: 1 },
    });
    if (data === null) return [{ surface: text }];
    const words = data?.result?.word;
    if (!Array.isArray(words)) throw new Error('The furigana service answered without words');

    const tokens = this.parseTokenResponse(words);
    for (const { key, surface, furi } of readingOverrides) {
      const overridden = text.includes(key) && tokens.find((piece) => piece.surface === surface);
      if (overridden) overridden.furi = furi;
    }
    this.saveTokens(text, tokens);
    return tokens;
  }

  private async load() {
    const stored = await kv.get(storageKey).catch(() => null);
    if (!stored) return;
    let record;
    try {
      record = JSON.parse(stored) as { version?: string; data?: CacheEntry[] } | null;
    } catch {
      return;
    }
    if (record?.version !== version) {
      await Promise.all([this.saveData(), this.saveCurrentVersion()]);
    } else if (Array.isArray(record.data)) {
      const entries = record.data
        .filter((entry) => typeof entry?.key === 'string' && Array.isArray(entry.tokens))
        .map(({ key, tokens }) => [key, tokens] as const);
      // What was answered meanwhile joins the stored entries instead of replacing them.
      this.cache = new Map([...this.cache, ...entries]);
    }
  }
}

function token(surface: string, furi: string | undefined): FuriToken {
  return furi === undefined ? { surface } : { surface, furi };
}

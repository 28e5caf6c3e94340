import { toHiragana } from 'wanakana';
import { containsJapanese, containsKanji } from './characters';
import readings from './readingLib.json';
import { Tokenizer, type FuriToken } from './Tokenizer';

/**
 * The readings of each kanji, kun readings as stems. Taken from KANJIDIC, property of the Electronic Dictionary
 * Research and Development Group, under the Creative Commons Attribution-ShareAlike Licence 3.0.
 */
const ReadingLib: Partial<Record<string, string[]>> = readings;

const Dakuten = kanaMap(
  'がぎぐげござじずぜぞだぢづでどばびぶべぼ',
  'かきくけこさしすせそたちつてとはひふへほ',
);
const Handakuten = kanaMap('ぱぴぷぺぽ', 'はひふへほ');

function kanaMap(from: string, to: string) {
  return new Map(Array.from(from, (kana, index) => [kana, to.charAt(index)]));
}

/** Whether two readings are the same but for the voicing of their first kana: か in 蚊, が in 藪蚊. */
export function readingMatch(a: string, b: string): boolean {
  return a === b || [Dakuten, Handakuten].some((map) => unvoiced(a, map) === unvoiced(b, map));
}

function unvoiced(reading: string, map: Map<string, string>) {
  const first = reading.charAt(0);
  return (map.get(first) ?? first) + reading.slice(1);
}

interface CharData {
  char: string;
  /** The code point. */
  cp: number;
  cjk: boolean;
  kana: boolean;
  /** Punctuation or a symbol, which takes no reading. */
  silent: boolean;
  /** ゝ ゞ ヽ ヾ */
  iterationKana: boolean;
  /** 々 */
  iterationKanji: boolean;
}

const charData = new Map<string, CharData>();

export function getCharData(chars: string): CharData[] {
  return Array.from(chars, (char) => {
    let data = charData.get(char);
    if (!data) {
      const iterationKana = /[ゝゞヽヾ]/.test(char);
      data = {
        char,
        cp: char.codePointAt(0)!,
        cjk: /\p{Unified_Ideograph}/u.test(char),
        kana: /[\u3041-\u30ff\u31f0-\u31ff]/.test(char) && !iterationKana,
        silent: /[\p{P}\p{S}\p{M}\p{Z}]/u.test(char),
        iterationKana,
        iterationKanji: char === '々',
      };
      charData.set(char, data);
    }
    return data;
  });
}

export function flushCharData() {
  charData.clear();
}

/** One piece of an aligned text. */
interface AlignedPiece {
  /** As written. */
  w: string;
  /** As read; empty for a silent piece. */
  r: string;
  /** 1 when the reading is confirmed by kana or by the dictionary. */
  match: 0 | 1;
  isKanji: boolean;
  silent: boolean;
}

function piece(w: string, r: string, match: 0 | 1, kind?: 'kanji' | 'silent'): AlignedPiece {
  return { w, r, match, isKanji: kind === 'kanji', silent: kind === 'silent' };
}

/** Finds which part of a whole text's reading belongs to which of its pieces; undefined when it doesn't fit. */
export function fitObj(writing: string, reading: string): AlignedPiece[] | undefined {
  const written = getCharData(writing);
  const read = Array.from(reading);
  const writtenKana = Array.from(toKana(writing));
  const readKana = Array.from(toKana(reading));
  const known = new Map<number, AlignedPiece[] | undefined>();

  function alignFrom(i: number, j: number): AlignedPiece[] | undefined {
    if (i === written.length && j === read.length) return [];
    const next = written[i];
    if (!next || j >= read.length) return undefined;
    const position = i * read.length + j;
    if (!known.has(position)) known.set(position, search(next, i, j));
    return known.get(position);
  }

  function search(next: CharData, i: number, j: number): AlignedPiece[] | undefined {
    const { char, cjk, kana, silent, iterationKana, iterationKanji } = next;
    const remaining = read.length - j;

    const isLast = i === written.length - 1;
    if (isLast && (cjk || iterationKanji || (iterationKana && remaining === 1))) {
      return [piece(char, read.slice(j).join(''), listed(char, j, remaining) ? 1 : 0, 'kanji')];
    }

    if (kana && writtenKana[i] === readKana[j]) {
      let length = 1;
      while (i + length < written.length && writtenKana[i + length] === readKana[j + length]) length++;
      const rest = alignFrom(i + length, j + length);
      const run = written.slice(i, i + length).map((data) => data.char);
      return rest && [piece(run.join(''), readKana.slice(j, j + length).join(''), 1), ...rest];
    }

    if (silent) {
      const rest = alignFrom(i + 1, j);
      if (!rest?.[0]?.silent) return rest && [piece(char, '', 1, 'silent'), ...rest];
      return [piece(char + rest[0].w, '', 0, 'silent'), ...rest.slice(1)];
    }

    if (kana && writtenKana.slice(i).join('') !== readKana.slice(j).join('')) return undefined;

    let best: AlignedPiece[] | undefined;
    const consider = (candidate: AlignedPiece[]) => {
      if (!best || confirmed(candidate) > confirmed(best)) best = candidate;
    };
    for (const { length } of ReadingLib[char] ?? []) {
      const rest = listed(char, j, length) && alignFrom(i + 1, j + length);
      if (rest) consider([piece(char, read.slice(j, j + length).join(''), 1, 'kanji'), ...rest]);
    }
    for (const length of guessedLengths(remaining)) {
      const rest = alignFrom(i + 1, j + length);
      if (!rest) continue;
      const guess = read.slice(j, j + length).join('');
      const [next, ...others] = rest;
      consider(
        next?.match === 0
          ? [piece(char + next.w, guess + next.r, 0, 'kanji'), ...others]
          : [piece(char, guess, 0, 'kanji'), ...rest],
      );
    }
    return best;
  }

  /** Whether the dictionary has the `length` characters read from `j` on as a reading of the kanji. */
  function listed(kanji: string, j: number, length: number) {
    const asRead = read.slice(j, j + length).join('');
    const asKana = readKana.slice(j, j + length).join('');
    return (ReadingLib[kanji] ?? []).some(
      (known) => known.length === length && (readingMatch(asRead, known) || readingMatch(asKana, known)),
    );
  }

  return alignFrom(0, 0);
}

const toKana = (text: string) => toHiragana(text, { passRomaji: true });

const confirmed = (pieces: AlignedPiece[]) => pieces.reduce((sum, { match }) => sum + match, 0);

/** The usual lengths of a kanji's reading first: 3, 2, 1, 0, 6, 5, 4, 9, 8, 7 and so on. */
function guessedLengths(longest: number): number[] {
  const lengths = [];
  for (let block = 3; block - 2 <= Math.max(longest, 1); block += 3) {
    lengths.push(block, block - 1, block - 2);
    if (block === 3) lengths.push(0);
  }
  return lengths.filter((length) => length <= longest);
}

interface FitOptions {
  type: 'object';
  /** False leaves the reading out of all pieces but the kanji. */
  kanaReading?: boolean;
}

/** Aligns a text with its whole reading, as a text with inline readings or as a list of pieces. */
export function fit(writing: string, reading: string): string | undefined;
export function fit(
  writing: string,
  reading: string,
  options: FitOptions,
): string | { w: string; r?: string }[] | undefined;
export function fit(writing: string, reading: string, options?: FitOptions) {
  if (!containsJapanese(writing)) return writing;
  const pieces = fitObj(writing, reading);
  if (options?.type === 'object') {
    return pieces?.map(({ w, r, isKanji }) => (isKanji || options.kanaReading !== false ? { w, r } : { w }));
  }
  return pieces
    ?.map(({ w, r, isKanji }) => (isKanji ? ` ${w}[${r}]` : w))
    .join('')
    .trim();
}

const onlyJapanese = (text: string) => text.split('').filter(containsJapanese).join('');

/** Cuts a text into pieces, its kanji with their share of the whole text's reading. */
export function combineFurigana(surface: string, reading: string): FuriToken[] {
  const markup = surface && reading && fit(onlyJapanese(surface), onlyJapanese(reading));
  if (!markup) return [{ surface }];
  const groups = new Tokenizer(markup).parse().filter((group) => containsKanji(group.surface));

  const tokens: FuriToken[] = [];
  let word = { surface: '', furi: '' };
  // Kanji of a group that something else interrupts (第1回) are shown without their reading.
  let unread = '';
  let ofGroup = '';
  const closeWord = () => {
    if (word.surface) tokens.push(word);
    if (unread) tokens.push({ surface: unread });
    word = { surface: '', furi: '' };
    unread = '';
  };
  for (const char of surface) {
    if (!containsKanji(char)) {
      closeWord();
      tokens.push({ surface: char });
      continue;
    }
    unread += char;
    ofGroup += char;
    if (ofGroup !== groups[0]?.surface) continue;
    const { furi = '' } = groups.shift()!;
    if (unread === ofGroup) {
      word = { surface: word.surface + unread, furi: word.furi + furi };
      unread = '';
    }
    ofGroup = '';
  }
  closeWord();
  return tokens;
}

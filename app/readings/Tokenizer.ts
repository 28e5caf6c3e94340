import { containsKanji } from './characters';

/** One written piece of a text, with its reading in hiragana where it has one. */
export interface FuriToken {
  surface: string;
  furi?: string;
}

type Ranges = readonly (readonly [first: number, last: number])[];

const hiraganaRanges: Ranges = [[0x3040, 0x309f]];

// 々 (U+3005) stands among the punctuation marks, but is read like the kanji before it.
const punctuationsMarksRanges: Ranges = [
  [0x3000, 0x3004],
  [0x3006, 0x303f],
  [0xff00, 0xff0f],
  [0xff1a, 0xff65],
  [0xffa0, 0xffef],
];

/** Parses a text that carries its readings inline: 漢字[かんじ]の勉強[べんきょう]. */
export class Tokenizer {
  private tokens: FuriToken[] | undefined;
  private written = '';
  private reading: string | undefined;

  constructor(
    private readonly text: string,
    private readonly leftBracket = '[',
    private readonly rightBracket = ']',
  ) {}

  static isInRange(code: number, ranges: Ranges) {
    return ranges.some(([first, last]) => first <= code && code <= last);
  }

  static isHiragana(code: number) {
    return Tokenizer.isInRange(code, hiraganaRanges);
  }

  static isPunctuationMark(code: number) {
    return Tokenizer.isInRange(code, punctuationsMarksRanges);
  }

  static allowsFurigana(char: string) {
    const code = char.charCodeAt(0);
    return !Tokenizer.isHiragana(code) && !Tokenizer.isPunctuationMark(code);
  }

  parse(): FuriToken[] {
    if (this.tokens) return this.tokens;
    const tokens: FuriToken[] = (this.tokens = []);
    for (const char of this.text) {
      if (this.reading !== undefined) {
        if (char === this.rightBracket) this.closeToken(tokens);
        else this.reading += char;
      } else if (char === this.leftBracket) {
        this.reading = '';
      } else {
        if (containsKanji(char) && !containsKanji(this.written)) this.closeToken(tokens);
        this.written += char;
        if (!Tokenizer.allowsFurigana(char)) this.closeToken(tokens);
      }
    }
    this.closeToken(tokens);
    return tokens;
  }

  private closeToken(tokens: FuriToken[]) {
    if (this.written) {
      tokens.push({
        surface: this.written,
        ...(this.reading !== undefined && { furi: this.reading }),
      });
    }
    this.written = '';
    this.reading = undefined;
  }
}

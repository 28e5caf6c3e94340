// Character by character in the sense of the text's own units: a rare kanji outside the basic plane counts as none.
const kanji = '\\u3400-\\u4dbf\\u4e00-\\u9fff\\uf900-\\ufaff';
const kana = '\\u3041-\\u309f\\u30a0-\\u30ff\\u31f0-\\u31ff';

const japaneseCharacter = new RegExp(`[${kana}${kanji}]`);
const kanjiCharacter = new RegExp(`[${kanji}]`);
const kanjiOrNumber = new RegExp(`[${kanji}0-9０-９]`);
const hiraganaCharacter = /[\u3041-\u3094\u309b\u309c\u309e\u30fc]/;

export const containsJapanese = (text: string) => japaneseCharacter.test(text);
export const containsKanji = (text: string) => kanjiCharacter.test(text);
export const containsKanjiOrNumber = (text: string) => kanjiOrNumber.test(text);
/** Whether any character is hiragana or the long-vowel mark. */
export const isHiragana = (text: string) => hiraganaCharacter.test(text);

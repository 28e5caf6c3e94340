import { combineFurigana, fit, readingMatch } from './alignment';
import { Tokenizer } from './Tokenizer';

test.each([
  ['漢字[かんじ]の勉強[べんきょう]', '漢字=かんじ の 勉強=べんきょう'],
  ['カタカナ漢字[かんじ]', 'カタカナ 漢字=かんじ'],
  ['漢字の', '漢字の'],
  ['[よみ]漢字[かんじ]', '漢字=かんじ'],
  ['人々[ひとびと', '人々=ひとびと'],
])('the inline readings of %s', (markup, pieces) => {
  expect(written(new Tokenizer(markup).parse())).toBe(pieces);
});

test.each([
  ['食べ物', 'たべもの', '食[た]べ 物[もの]'],
  ['薮蚊', 'やぶか', '薮[やぶ] 蚊[か]'],
  ['今日は良い天気', 'きょうはよいてんき', '今日[きょう]は 良[よ]い 天[てん] 気[き]'],
  ['Tavro', 'たゔろ', 'Tavro'],
  ['お茶', 'みず', undefined],
])('%s read %s', (writing, reading, markup) => {
  expect(fit(writing, reading)).toBe(markup);
});

test('the first kana may be voiced, but not in two ways', () => {
  expect([readingMatch('がみ', 'かみ'), readingMatch('ぱ', 'は'), readingMatch('が', 'ぱ')]).toEqual([
    true,
    true,
    false,
  ]);
});

test.each([
  ['体温、測定中！', 'たいおん、そくていちゅう！', '体温=たいおん 、 測定中=そくていちゅう ！'],
  ['第1回の検査', 'だいいっかいのけんさ', '第=だい 1 回=いっかい の 検査=けんさ'],
  ['検査', 'みず', '検査=みず'],
  ['お茶', 'みず', 'お茶'],
])('the pieces of %s', (surface, reading, pieces) => {
  expect(written(combineFurigana(surface, reading))).toBe(pieces);
});

function written(tokens: { surface: string; furi?: string }[]) {
  return tokens.map(({ surface, furi }) => (furi ? `${surface}=${furi}` : surface)).join(' ');
}

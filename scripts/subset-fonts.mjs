// Writes the app's font files: one Japanese typeface in four weights, cut down to the characters of the
// common Japanese character set, Latin with Vietnamese, and punctuation. Anything rarer comes from the phone.
import { readFile, writeFile } from 'node:fs/promises';
import subsetFont from 'subset-font';

// The last row of the character set that each file holds: the two rarely used weights do without rare kanji.
const allKanji = 0xf4;
const everydayKanji = 0xcf;
const files = [
  ['Vododo-Veridez', '400Regular', allKanji],
  ['Ronoto-Medium', '500Medium', everydayKanji],
  ['Ronoto-Bold', '700Bold', allKanji],
  ['Ronoto-Black', '900Black', everydayKanji],
];

const range = (from, to) =>
  String.fromCodePoint(...Array.from({ length: to - from + 1 }, (_, i) => from + i));

function japanese(lastRow) {
  const decoder = new TextDecoder('euc-jp');
  const rows = [];
  for (let row = 0xa1; row <= lastRow; row++) {
    const bytes = Array.from({ length: 94 }, (_, i) => [row, 0xa1 + i]).flat();
    rows.push(decoder.decode(Uint8Array.from(bytes)));
  }
  return rows.join('').replaceAll('\ufffd', '');
}

const others = [
  range(0x20, 0x7e),
  range(0xa0, 0x17f),
  range(0x1a0, 0x1b0),
  range(0x300, 0x323),
  range(0x1ea0, 0x1ef9),
  range(0x2010, 0x2044),
  range(0xff61, 0xff9f),
  '₫€™…←↑→↓✓',
].join('');

for (const [family, weight, lastRow] of files) {
  const source = new URL(
    `../node_modules/@expo-google-fonts/noto-sans-jp/${weight}/NotoSansJP_${weight}.ttf`,
    import.meta.url,
  );
  const font = await subsetFont(await readFile(source), others + japanese(lastRow), {
    targetFormat: 'truetype',
  });
  await writeFile(new URL(`../src/assets/fonts/${family}.ttf`, import.meta.url), font);
  console.log(family, `${Math.round(font.length / 1024)} KB`);
}

import { findParts, webAddress } from './LinkedText';
import { parseText } from './parseText';
import { isEmailValid, isValidURL } from './textTests';

const marked = (text: string) =>
  parseText(text).map((segment) => (segment.bold ? [segment.text] : segment.text));

test.each([
  ['まず**内科**へ', ['まず', ['内科'], 'へ']],
  ['**内科**', ['', ['内科'], '']],
  ['前****後', ['前', '後']],
  ['**a*b** だけ', ['**a*b** だけ']],
])('the marks of %s', (text, segments) => expect(marked(text)).toEqual(segments));

test('e-mail addresses', () => {
  const good = ['hanako@example.jp', 'a.b-c_1@mail-2.example.co.jp', 'A@B_1.co'];
  const bad = [
    'a..b@example.jp',
    '.a@example.jp',
    'a@example',
    'a@example.j',
    'a@b.example-jp',
    'a+b@example.jp',
    ' a@example.jp',
    'a@example.jp\n',
    'あ@example.jp',
  ];
  expect([...good, ...bad].filter(isEmailValid)).toEqual(good);
});

test('web addresses', () => {
  const good = [
    'example.jp',
    'HTTPS://Example.JP:8080/a_b/~c?d=1&e=%20#f',
    'http://999.1.1.1/p.png',
    'https://clinic.example/#/reception/71?to=/web',
  ];
  const bad = [
    '',
    'localhost',
    'file:///data/a.jpg',
    'example.j2',
    '-a.example.jp',
    'a-.example.jp',
    'example.jp/a b',
    '/pictures/1.png',
  ];
  expect([...good, ...bad].filter(isValidURL)).toEqual(good);
});

test('a form stays quick whatever is typed', () => {
  const started = Date.now();
  for (const piece of ['a', 'a.', 'a-', 'a.a-', '/a']) {
    isEmailValid(`a@${piece.repeat(50_000)}!`);
    isValidURL(`a.${piece.repeat(50_000)}!`);
  }
  expect(Date.now() - started).toBeLessThan(2000);
});

test('a web address ends where the Japanese sentence goes on', () => {
  const parts = [{ pattern: webAddress }, { pattern: /\d{2}-\d{4}-\d{4}/g }];
  expect(findParts('詳細はhttps://tavro.example/a?b=1。電話03-1234-5678まで', parts)).toEqual([
    { text: '詳細は' },
    { text: 'https://tavro.example/a?b=1', part: parts[0] },
    { text: '。電話' },
    { text: '03-1234-5678', part: parts[1] },
    { text: 'まで' },
  ]);
});

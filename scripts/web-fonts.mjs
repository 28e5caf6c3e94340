// Lays the browser's fonts into public/fonts: the app's typeface in many small files, of which a page loads
// only those whose characters it shows. The web build and the development server serve that folder.
import { copyFile, mkdir, readFile, rm, writeFile } from 'node:fs/promises';

const source = new URL('../node_modules/@fontsource/noto-sans-jp/', import.meta.url);
const target = new URL('../public/fonts/', import.meta.url);
// A browser may keep what lies under a version for good, and asks nothing about it at the next visit.
const { version } = JSON.parse(await readFile(new URL('package.json', source), 'utf8'));
const slices = new URL(`${version}/`, target);
const families = { 400: 'Vododo-Veridez', 500: 'Ronoto-Medium', 700: 'Ronoto-Bold', 900: 'Ronoto-Black' };

await rm(target, { recursive: true, force: true });
await mkdir(slices, { recursive: true });

const rules = [];
for (const [weight, family] of Object.entries(families)) {
  const css = await readFile(new URL(`${weight}.css`, source), 'utf8');
  const faces = css.matchAll(/url\(\.\/files\/([^)]+\.woff2)\)[^}]*unicode-range: ([^;]+);/g);
  for (const [index, [, file, range]] of [...faces].entries()) {
    await copyFile(new URL(`files/${file}`, source), new URL(file, slices));
    rules.push({
      index,
      rule: `@font-face{font-family:${family};font-display:swap;src:url(${version}/${file})format("woff2");unicode-range:${range}}`,
    });
  }
}
// The weights of one slice side by side: their equal ranges pack well.
rules.sort((a, b) => a.index - b.index);
await writeFile(new URL('fonts.css', target), rules.map(({ rule }) => rule).join('\n'));

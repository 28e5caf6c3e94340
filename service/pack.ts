import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { strToU8, zipSync } from 'fflate';

const folder = join(__dirname, 'pack');

const members: Record<string, string> = {};
for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
  if (!entry.isFile()) continue;
  const path = join(entry.parentPath, entry.name);
  members[relative(folder, path).split(sep).join('/')] = readFileSync(path, 'utf8');
}

/** The name follows the contents: the app downloads a pack again only under a new address. */
const digest = createHash('sha256').update(JSON.stringify(members)).digest('hex');
export const packName = `start-${digest.slice(0, 12)}.zip`;

export function packDocument(name: string): string | undefined {
  return members[name];
}

/** The pack names its own address and those of its documents, so it differs by the origin that is asked. */
export function packZip(origin: string) {
  const documents = Object.keys(members).filter((name) => name.startsWith('jp/docs/'));
  const generated = {
    'info.json': JSON.stringify({ start_file: `${origin}/pack/${packName}` }),
    'urltbl.tsv': documents.map((name) => `${name}\t${origin}/pack/${name}\n`).join(''),
  };
  const files = Object.entries({ ...members, ...generated }).map(([name, text]) => [name, strToU8(text)]);
  return new Uint8Array(zipSync(Object.fromEntries(files)));
}

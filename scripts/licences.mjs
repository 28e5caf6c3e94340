// Writes the notices of the open-source components that the app is built from: `npm run licences` after a change of
// the dependencies.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

/** "github:owner/name", "git+https://…" and the like, as an address that a browser opens */
function webAddress(repository) {
  const text = (typeof repository === 'object' ? repository?.url : repository) ?? '';
  const address = text
    .replace(/^git\+/, '')
    .replace(/^(git|ssh):\/\/(git@)?/, 'https://')
    .replace(/^git@([^:]+):/, 'https://$1/')
    .replace(/^(github:)?([\w.-]+\/[\w.-]+)$/, 'https://github.com/$2')
    .replace(/\.git$/, '');
  return address.startsWith('http') ? address : undefined;
}

/** "Name <address> (page)", or the same in parts */
function personOf(author) {
  if (!author) return {};
  if (typeof author === 'object') return { publisher: author.name, url: author.url };
  const [, name, url] = /^([^<(]*)(?:<[^>]*>)?\s*(?:\(([^)]*)\))?/.exec(author);
  return { publisher: name.trim() || undefined, url };
}

const licenceOf = ({ license, licenses }) =>
  [license ?? licenses ?? 'UNKNOWN']
    .flat()
    .map((one) => one.type ?? one)
    .join(' OR ');

const found = Object.entries(readJson('package-lock.json').packages)
  .filter(([path, entry]) => path && !entry.dev && !entry.link && existsSync(`${path}/package.json`))
  .map(([path]) => {
    const about = readJson(`${path}/package.json`);
    return [
      `${about.name}@${about.version}`,
      { licenses: licenceOf(about), repository: webAddress(about.repository), ...personOf(about.author) },
    ];
  })
  .sort(([a], [b]) => (a < b ? -1 : 1));

writeFileSync('features/profile/licences.json', JSON.stringify(Object.fromEntries(found), null, 2) + '\n');
console.log(`${found.length} components`);

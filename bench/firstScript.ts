import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** What the page of a built app loads at once: each module's path and its size when compressed alone, largest first. */
export function firstScriptModules(folder: string) {
  const root = join(__dirname, '../dist', folder);
  const scripts = readFileSync(join(root, 'index.html'), 'utf8').matchAll(/<script src="([^"]+)"/g);
  return Array.from(scripts, ([, script]) => modulesOf(join(root, script!)))
    .flat()
    .sort((a, b) => b.size - a.size);
}

function modulesOf(script: string) {
  const map = new SourceMap(JSON.parse(readFileSync(`${script}.map`, 'utf8')));
  return readFileSync(script, 'utf8')
    .split('\n')
    .flatMap((code, line) => {
      // The bundler writes each module on a line of its own, below its licence, and its middle comes from its source.
      const origin = map.findEntry(line, code.length / 2);
      return 'originalSource' in origin && origin.originalSource
        ? [{ path: origin.originalSource.slice(1), size: gzipSync(code).length }]
        : [];
    });
}

import { packages } from '@/package-lock.json';
import licences from './licences.json';

test('the notices name every component of the app; after a change of packages: npm run licences', () => {
  const components = Object.entries<{ version?: string; name?: string; dev?: boolean; optional?: boolean }>(
    packages,
  )
    // Optional ones depend on the machine.
    .filter(([path, { dev, optional }]) => path && !dev && !optional)
    .map(([path, { name, version }]) => `${name ?? path.split('node_modules/').pop()}@${version}`);
  expect(components.filter((component) => !(component in licences))).toEqual([]);
});

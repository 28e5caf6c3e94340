import { strFromU8, unzipSync } from 'fflate';

/** Opens a ZIP archive; throws when the bytes are none. Members are decompressed when their text is asked for. */
export function openZip(bytes: Uint8Array) {
  const members = new Set<string>();
  unzipSync(bytes, {
    filter: ({ name }) => {
      members.add(name);
      return false;
    },
  });
  return {
    text(name: string): string | undefined {
      if (!members.has(name)) return undefined;
      return strFromU8(unzipSync(bytes, { filter: (member) => member.name === name })[name]);
    },
  };
}

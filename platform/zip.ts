import { strFromU8, unzipSync } from 'fflate';

/** Opens a ZIP archive; throws when the bytes are none. Members are decompressed when their text is asked for. */
export function openZip(bytes: Uint8Array) {
  unzipSync(bytes, { filter: () => false });
  return {
    text(name: string): string | undefined {
      const member = unzipSync(bytes, { filter: (entry) => entry.name === name })[name];
      return member && strFromU8(member);
    },
  };
}

let flags: unknown = {};

/** Replaces all flags; the resource pack brings them at start. */
export function set_flags(value: unknown) {
  flags = value;
}

/** The flag at a path of keys; false when the way there is missing. */
export function get_flag(path: readonly string[]): unknown {
  let level = flags;
  for (const [index, key] of path.entries()) {
    if (typeof level !== 'object' || level === null) return false;
    level = (level as Record<string, unknown>)[key];
    if (index === path.length - 1) return level;
  }
  return false;
}

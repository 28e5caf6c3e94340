/** Everything that one running service remembers: each area's own part, by the function that seeds it. */
export type State = Map<() => unknown, unknown>;

/**
 * Registers what an area remembers: the function that comes back finds it in a service's state. It is
 * seeded when it is first asked for, and again after a reset.
 */
export function remember<Part extends object>(seed: () => Part) {
  return (state: State): Part => {
    if (!state.has(seed)) state.set(seed, seed());
    return state.get(seed) as Part;
  };
}

const idsIn = remember(() => ({ last: 1000 }));

export function nextId(state: State) {
  const ids = idsIn(state);
  ids.last += 1;
  return ids.last;
}

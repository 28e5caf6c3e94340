import { tavroRailsApi } from '@/api/rails';

const ask = (token: string, hasLists = false) => {
  const replies = {
    ...(!hasLists && {
      relationships: tavroRailsApi.relationShips.getRelationShip(token),
      professions: tavroRailsApi.patient.getProfessions(token),
    }),
    members: tavroRailsApi.patient.patients(token),
    status: tavroRailsApi.users.checkUserStatus(token),
  };
  // Whoever takes a reply deals with its failure; until then it is no unhandled rejection.
  for (const reply of Object.values(replies)) reply.catch(() => {});
  return replies;
};

let ahead: { token: string; replies: ReturnType<typeof ask> } | undefined;

/** What the home waits for, asked for side by side. */
export const accountReplies = {
  /** Asks while the first drawing is made ready. */
  askAhead(token: string) {
    ahead = { token, replies: ask(token) };
  },

  /** The replies that were asked for ahead, once; new ones from then on, without the lists for whoever has them. */
  take(token: string, hasLists: boolean) {
    const held = ahead;
    ahead = undefined;
    return held?.token === token ? held.replies : ask(token, hasLists);
  },
};

import { useCallback, useEffect, useState } from 'react';
import { kv } from '@/platform/kv';
import type { Position } from '@/platform/MapView';
import { position } from '@/platform/position';
import { distanceMetres } from './helpers/distance';
import { load } from './load';
import { accessTexts, explainAccess, offerSettings } from './media/mediaAccess';

/** Holds the start of the app in which access was given last, or "true" after any other answer. */
const storageKey = 'locationPermission';
const thisStart = String(Date.now());
const lastAnswer = kv.hold(storageKey);
/** A phone that lies still is found this far away the next time, m. */
const wander = 100;

interface Options {
  /** Off where a refusal shall pass without a word */
  offersSettings?: boolean;
}

let search: Promise<Position | null> | undefined;

/**
 * Where the device is; null when that can't be known. The user is asked for access until the question has been
 * answered, and again once the system has taken it back, by one screen at a time: whoever else wants the position waits
 * for the same answer.
 */
function findPosition(options?: Options): Promise<Position | null> {
  search ??= askAndFind(options)
    .catch((error) => {
      console.debug('position:', String(error));
      return null;
    })
    .finally(() => {
      search = undefined;
    });
  return search;
}

async function askAndFind({ offersSettings = true }: Options = {}) {
  const answer = lastAnswer() ?? (await kv.get(storageKey).catch(() => null));
  // What was allowed for one time only is gone at the next start, as is what Android takes back from an unused app.
  const holds = answer === 'true' || answer === thisStart || (answer && (await position.isPermitted()));
  if (!holds && !(await ask(offersSettings, Boolean(answer)))) return null;
  const found = await position.current();
  kv.set(storageKey, thisStart).catch((error) => console.warn(error));
  return found;
}

async function ask(offersSettings: boolean, isExplained: boolean) {
  const texts = accessTexts('location', 'txt_location_permission_msg');
  const goesOn = isExplained || (await explainAccess(texts));
  const isGranted = goesOn && (await position.request());
  await kv.set(storageKey, isGranted ? thisStart : 'true').catch((error) => console.warn(error));
  if (goesOn && !isGranted && offersSettings) offerSettings(texts);
  return isGranted;
}

/**
 * The device's position once it `isWanted`: undefined until that is settled, null when it can't be known. `locate`,
 * made for an effect, looks again; what was known stays when that finds nothing, or nothing new: all that is loaded for
 * a place would be asked for again.
 */
export function usePosition({ isWanted = true, offersSettings }: Options & { isWanted?: boolean } = {}) {
  const [found, setFound] = useState<Position | null>();
  const locate = useCallback(
    () =>
      load(async (whileWanted) => {
        const next = await whileWanted(findPosition({ offersSettings }));
        setFound((known) => {
          if (!next) return known ?? null;
          return known && distanceMetres(known, next)! < wander ? known : next;
        });
      }),
    [offersSettings],
  );
  useEffect(() => (isWanted ? locate() : undefined), [isWanted, locate]);
  return { position: found, locate };
}

import { useEffect, useState } from 'react';
import { appres } from '@/app/appres';

/** A document of the resource pack as HTML; until it has been loaded, a page that says so. */
export function usePackDocument(name: string): string {
  const [, redraw] = useState(0);
  useEffect(() => {
    let isCurrent = true;
    appres.load_text(name).then(() => isCurrent && redraw((count) => count + 1));
    return () => {
      isCurrent = false;
    };
  }, [name]);
  return appres.get_text(name) ?? appres.loading_html;
}

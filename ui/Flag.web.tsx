import { useEffect, useState } from 'react';
import type { Flag as PhoneFlag } from './Flag';

let drawings: Partial<Record<string, string>> | undefined;

/** Many desktops have no flags in their emoji, so the browser gets drawn ones, after the first picture. */
export const Flag: typeof PhoneFlag = ({ iso }) => {
  const [, setIsLoaded] = useState(false);
  useEffect(() => {
    if (drawings) return;
    void import('country-flag-icons/string/3x2').then((loaded) => {
      drawings = loaded;
      setIsLoaded(true);
    });
  }, []);
  const drawing = drawings?.[iso];
  return (
    <img
      alt=""
      width={24}
      height={16}
      src={`data:image/svg+xml,${encodeURIComponent(drawing ?? '<svg xmlns="http://www.w3.org/2000/svg"/>')}`}
    />
  );
};

import { useEffect, useRef } from 'react';
import type { Flag as PhoneFlag } from './Flag';

/** Many desktops have no flags in their emoji, so the browser gets drawn ones, after the first picture. */
export const Flag: typeof PhoneFlag = ({ iso }) => {
  const image = useRef<HTMLImageElement>(null);
  useEffect(() => {
    void import('country-flag-icons/string/3x2').then((flags: Partial<Record<string, string>>) => {
      const drawing = flags[iso];
      if (image.current && drawing) image.current.src = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
    });
  }, [iso]);
  return <img ref={image} alt="" width={24} height={16} />;
};

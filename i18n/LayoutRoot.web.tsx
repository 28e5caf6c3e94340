import { useEffect, type ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';
import { device } from '@/platform/device';
import { IMLocalized } from './IMLocalized';
import type { LayoutRoot as PhoneRoot } from './LayoutRoot';
import { useLanguage } from './useScreenTexts';

const DirectedView = View as ComponentType<ViewProps & { dir?: 'ltr' | 'rtl' }>;

/** react-native-web takes the side of `marginStart`, `end` and their like from the views around it. */
export const LayoutRoot: typeof PhoneRoot = ({ children }) => {
  const language = useLanguage() ?? IMLocalized('txt_language');
  useEffect(() => {
    // Says with which voice the texts are read, and how their lines break.
    document.documentElement.lang = language;
  }, [language]);
  return (
    <DirectedView dir={device.isRTL ? 'rtl' : 'ltr'} style={{ flex: 1 }}>
      {children}
    </DirectedView>
  );
};

import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Has a phone's screen reader say a text that appears. A browser's does so by itself for the role "alert". */
export function useAnnounced(text: string | undefined) {
  useEffect(() => {
    if (!text || Platform.OS === 'web') return;
    // One after the other, where several fields have something to say.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}

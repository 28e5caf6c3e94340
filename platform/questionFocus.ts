import { AccessibilityInfo, type ViewInstance } from 'react-native';

/** Leads somebody who can't see the screen to the question at which a chat goes on; `title` is its text if it is open. */
export function leadTo(_question: ViewInstance | null, title: string) {
  if (title) AccessibilityInfo.announceForAccessibility(title);
}

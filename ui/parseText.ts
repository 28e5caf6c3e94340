interface TextSegment {
  text: string;
  /** The passage stood between "**" marks. */
  bold: boolean;
}

/**
 * Cuts a text at its passages between "**" marks. The plain pieces around them stay, empty ones too; a
 * mark without its partner, or with a single "*" inside, is text.
 */
export function parseText(text: string): TextSegment[] {
  // The captured passages stand at the odd places.
  return text
    .split(/\*\*([^*]*)\*\*/)
    .map((piece, index) => ({ text: piece, bold: index % 2 === 1 }))
    .filter((segment) => !segment.bold || segment.text);
}

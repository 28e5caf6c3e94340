/** The text without blanks of any kind, for names, numbers and passwords that hold none. */
export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

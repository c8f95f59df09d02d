const SHORTEST_SEARCH = 2;

/** What is looked for when people type this: nothing for a single letter. */
export function toSearchedText(typed: string): string | undefined {
  // Phones put a space behind a word that people take from their keyboard.
  const text = typed.trim();
  return text.length < SHORTEST_SEARCH ? undefined : text;
}

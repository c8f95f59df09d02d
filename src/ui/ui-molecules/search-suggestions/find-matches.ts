type TextPiece = { text: string; isMatch: boolean };

/**
 * Cuts a text where the typed words occur in it. Upper and lower case are alike, a space behind the words counts for
 * nothing, and matches never overlap.
 */
export function findMatches(text: string, query: string): TextPiece[] {
  const wanted = query.trim().toLowerCase();
  const pieces: TextPiece[] = [];
  let start = 0;
  let place = 0;
  while (wanted && place + wanted.length <= text.length) {
    const end = place + wanted.length;
    if (text.slice(place, end).toLowerCase() === wanted) {
      if (place > start) pieces.push({ text: text.slice(start, place), isMatch: false });
      pieces.push({ text: text.slice(place, end), isMatch: true });
      start = end;
      place = end;
    } else {
      place += 1;
    }
  }
  if (start < text.length) pieces.push({ text: text.slice(start), isMatch: false });
  return pieces;
}

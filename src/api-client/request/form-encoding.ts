/**
 * Encodes a text as a value of a query in the way of HTML forms: a space becomes "+", and only letters,
 * digits and * - . _ stay as they are. The `URLSearchParams` of phones do not all do that.
 */
export function encodeFormText(text: string): string {
  if (PLAIN_TEXT.test(text)) return text;
  return encodeUriText(text)
    .replace(/[!'()~]/g, toHexCode)
    .replace(/%20/g, '+');
}

/** Encodes a text as one segment of a path. A cut-off half of an emoji is replaced, where the platform would throw. */
export function encodeUriText(text: string): string {
  return encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD'));
}

const PLAIN_TEXT = /^[\w*.-]*$/;

function toHexCode(character: string) {
  return `%${character.charCodeAt(0).toString(16).toUpperCase()}`;
}

const WORD = String.raw`[^\s\\"<>()\[\].,;:@]+`;
const QUOTED = '".+"';
const ADDRESS_LITERAL = String.raw`\[\d{1,3}(?:\.\d{1,3}){3}\]`;
const DOMAIN = String.raw`(?:[a-z\d-]+\.)+[a-z]{2,}`;
const EMAIL = new RegExp(String.raw`^(?:${WORD}(?:\.${WORD})*|${QUOTED})@(?:${ADDRESS_LITERAL}|${DOMAIN})$`);

export function validateEmail(value: unknown): boolean {
  return EMAIL.test(String(value).toLowerCase());
}

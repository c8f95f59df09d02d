const PLAIN_SPELLING: Readonly<Record<string, string>> = {
  æ: 'ae',
  ø: 'oe',
  å: 'aa',
  è: 'e',
  é: 'e',
  ä: 'a',
  ü: 'u',
  ö: 'o',
};

/** A name as one word of an address on the web: "Østerbro" is "oesterbro". */
export function toURLSafe(text: string): string {
  const word = text
    // The Danish rules also on a Turkish phone, whose own would leave "Ishøj" without its dot.
    .toLocaleLowerCase('da-DK')
    .replace(/[æøåèéäüö]/g, (letter) => PLAIN_SPELLING[letter] ?? letter)
    .replace(/\s+/g, '-');
  return encodeURIComponent(word);
}
